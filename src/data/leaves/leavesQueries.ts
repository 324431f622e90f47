import type { QueryFunctionContext } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { FIVE_MINUTES, ONE_HOUR, TWENTY_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { fetchLeavesByEmployeeId } from './fetchLeavesByEmployeeId';
import type { LeavesHistoryParams } from './leaveFilters';

type Id = number | string;
export type EntityParams = { organization_entity_id?: number };
export type LeaveQueryOptions = {
  enabled?: boolean;
  staleTime?: number;
  /** `isUnasked` for screens on which the leaves are only one part. */
  meta?: { isUnasked: true };
};

/** A leave in the past; its dates are formatted in the reader's language. */
export type LeaveHistoryEntry = {
  id?: number;
  name?: string | null;
  from?: string | null;
  to?: string | null;
  /** The first day back at work. */
  return_date?: string | null;
  applied_days?: number | null;
  deducted_balance?: number | null;
};

export type EmployeeLeaveType = { id: number; name_i18n?: string | null };

export const fetchLeavesHistory = (employeeId: Id, params?: LeavesHistoryParams & EntityParams) =>
  apiGet<{ data?: { leave_history?: LeaveHistoryEntry[] } }>(
    `/employees/${employeeId}/leaves/history`,
    params,
  );

/** The leave types by which an employee's history can be filtered. */
export const fetchEmployeeLeaveTypes = (employeeId: Id, params?: EntityParams) =>
  apiGet<{ data?: EmployeeLeaveType[] }>(`/employees/${employeeId}/leave_types`, params);

export const getLeavesByEmployeeIdQueryOptions = (employeeId: Id, params?: EntityParams) => ({
  queryKey: QueryKeys.leaves.summary(employeeId, params),
  queryFn: ({ meta }: Pick<QueryFunctionContext, 'meta'>) =>
    fetchLeavesByEmployeeId(employeeId, params, meta),
});

/** An employee's balance, the leaves under way and those to come. */
export const useLeavesByEmployeeIdQuery = (
  employeeId: Id,
  params?: EntityParams,
  options?: LeaveQueryOptions,
) =>
  useQuery({
    ...getLeavesByEmployeeIdQueryOptions(employeeId, params),
    staleTime: TWENTY_MINUTES,
    ...options,
  });

export const useLeavesHistoryQuery = (
  employeeId: Id,
  params: LeavesHistoryParams & EntityParams,
  options?: LeaveQueryOptions,
) =>
  useQuery({
    queryKey: QueryKeys.leaves.history(employeeId, params),
    queryFn: () => fetchLeavesHistory(employeeId, params),
    staleTime: FIVE_MINUTES,
    ...options,
  });

export const useEmployeeLeaveTypesQuery = (
  employeeId: Id,
  params?: EntityParams,
  options?: LeaveQueryOptions,
) =>
  useQuery({
    queryKey: QueryKeys.leaves.types(employeeId, params),
    queryFn: () => fetchEmployeeLeaveTypes(employeeId, params),
    staleTime: ONE_HOUR,
    ...options,
  });

import { useQuery } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { FIVE_MINUTES, ONE_HOUR, TWENTY_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { fetchLeavesByEmployeeId } from './fetchLeavesByEmployeeId';
import type { LeavesHistoryParams } from './leaveFilters';

type Id = number | string;
type Params = Parameters<typeof fetchLeavesByEmployeeId>[1];
type Options = { enabled?: boolean; staleTime?: number };

/** A leave that is over; dates are "YYYY-MM-DD". */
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

/** An employee's balance, the leaves under way and those to come. */
export const useLeavesByEmployeeIdQuery = (
  employeeId: Id,
  params?: Params,
  options: Options = {},
) =>
  useQuery({
    queryKey: QueryKeys.leaves.summary(employeeId, params),
    queryFn: () => fetchLeavesByEmployeeId(employeeId, params),
    staleTime: TWENTY_MINUTES,
    ...options,
  });

export const useLeavesHistoryQuery = (
  employeeId: Id,
  params: LeavesHistoryParams & Params,
  options: Options = {},
) =>
  useQuery({
    queryKey: QueryKeys.leaves.history(employeeId, params),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { leave_history?: LeaveHistoryEntry[] } }>(
        `/employees/${employeeId}/leaves/history`,
        params,
      );
      return data?.leave_history ?? [];
    },
    staleTime: FIVE_MINUTES,
    ...options,
  });

/** The leave types that somebody's history can be narrowed to. */
export const useEmployeeLeaveTypesQuery = (employeeId: Id, params?: Params, options?: Options) =>
  useQuery({
    queryKey: QueryKeys.leaves.types(employeeId, params),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: EmployeeLeaveType[] }>(
        `/employees/${employeeId}/leave_types`,
        params,
      );
      return data ?? [];
    },
    staleTime: ONE_HOUR,
    ...options,
  });

/** The years of which somebody has a history. */
export const useEmployeeYearsQuery = (employeeId: Id, params?: Params, options?: Options) =>
  useQuery({
    queryKey: QueryKeys.employee.years(employeeId, params),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { employee_years?: number[] } }>(
        `/employees/${employeeId}/employee_years`,
        params,
      );
      return data?.employee_years ?? [];
    },
    staleTime: ONE_HOUR,
    ...options,
  });

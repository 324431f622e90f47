/*
 * Requests the years of an employee's leave history and caches them for an hour under a key made
 * from the employee and the parameters.
 */
import { apiGet } from '@/core/http/handleApi';
import { ONE_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import type { EntityParams, LeaveQueryOptions } from './leavesQueries';

/** The years for which an employee has a leave history. */
export const fetchEmployeeYears = (employeeId: number | string, params?: EntityParams) =>
  apiGet<{ data?: { employee_years?: number[] } }>(
    `/employees/${employeeId}/employee_years`,
    params,
  );

/**
 * `options` is spread last, so a caller's `staleTime` replaces the hour.
 */
export const useEmployeeYearsQuery = (
  employeeId: number | string,
  params?: EntityParams,
  options?: LeaveQueryOptions,
) =>
  useQuery({
    queryKey: QueryKeys.employee.years(employeeId, params),
    queryFn: () => fetchEmployeeYears(employeeId, params),
    staleTime: ONE_HOUR,
    ...options,
  });

/*
 * Loads the employee's policy on excuses or overtime, one type per request, with a separate cache
 * entry for each employee and type.
 */
import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { withoutNulls } from '@/utils/collections';

export const EmployeePolicyType = { Excuse: 'excuse', Overtime: 'overtime' } as const;
export type EmployeePolicyType = (typeof EmployeePolicyType)[keyof typeof EmployeePolicyType];

export type AllowedExcuseType = {
  key: 'late_arrival' | 'early_departure' | 'middle_of_day' | 'full_day';
  value_i18n: string;
};

/** What excuses and overtime the employee may ask for. */
export type EmployeeAttendancePolicy = {
  data?: {
    reason_type?: 'personal' | 'business' | 'both';
    allowed_excuse_types?: AllowedExcuseType[];
    is_overtime_enabled?: boolean;
    is_time_off_in_lieu_enabled?: boolean;
  };
};

export function useEmployeePolicies(
  employeeId: number | string | undefined,
  policyType: EmployeePolicyType | undefined,
  enabled = true,
) {
  // Both the employee and the type may still be unknown when the hook is called. The key then
  // holds placeholders, and `enabled` holds the request back until both are there.
  return useQuery({
    queryKey: QueryKeys.attendance.employeePolicies(employeeId ?? 0, policyType ?? ''),
    // The result keeps the outer `data` of the answer, so callers read the policy one level
    // deeper.
    queryFn: async () =>
      withoutNulls(
        await apiGet<EmployeeAttendancePolicy>(`/attendance/employees/${employeeId}/policies`, {
          policy_type: policyType,
        }),
      ),
    enabled: enabled && !!employeeId && !!policyType,
    staleTime: ALWAYS_STALE,
  });
}

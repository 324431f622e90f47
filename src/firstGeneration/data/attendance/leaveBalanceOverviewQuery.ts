import { useTodayDate } from '@/core/clock/todayDateClock';
import { apiGet } from '@/core/http/handleApi';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { formatInEnglish } from '@/utils/dateFormats';

export type AttendanceOverview = {
  /** Days, possibly fractions of one. */
  employee_leaves?:
    | {
        /** "Annual" is the annual leave, in every language. */
        leave_type?: string | null;
        available_balance?: number | null;
        annual_entitlement?: number | null;
        year_end_balance?: number | null;
      }[]
    | null;
  incomplete_records_count?: number | null;
};

/** What is left of somebody's leave, and how many of their days lack a punch. */
export function useLeaveBalanceOverview(employeeId: number | undefined, givenDate?: string) {
  const today = formatInEnglish(useTodayDate(), 'YYYY-MM-DD');
  const date = givenDate ?? today;
  return useQuery({
    queryKey: QueryKeys.attendance.leaveBalanceOverview(employeeId ?? 0, { date }),
    queryFn: async () => {
      const path = `/attendance/employees/${employeeId}/attendance_overview`;
      const { data } = await apiGet<{ data?: AttendanceOverview }>(path, { date });
      return data ?? {};
    },
    staleTime: FIVE_MINUTES,
    enabled: !!employeeId,
  });
}

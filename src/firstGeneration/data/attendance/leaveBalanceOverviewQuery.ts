import { useTodayDate } from '@/core/clock/todayDateClock';
import { apiGet } from '@/core/http/handleApi';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { formatInEnglish } from '@/utils/dateFormats';

export type AttendanceOverview = {
  /** In days, possibly with fractions. */
  employee_leaves?:
    | {
        /** "Annual" stands for annual leave, whatever the language. */
        leave_type?: string | null;
        available_balance?: number | null;
        annual_entitlement?: number | null;
        year_end_balance?: number | null;
      }[]
    | null;
  incomplete_records_count?: number | null;
};

/** An employee's leave balances and the number of days on which a punch is missing. */
export function useLeaveBalanceOverview(employeeId: number | undefined, givenDate?: string) {
  const today = formatInEnglish(useTodayDate(), 'YYYY-MM-DD');
  const date = givenDate ?? today;
  return useQuery({
    queryKey: QueryKeys.attendance.leaveBalanceOverview(employeeId ?? 0, { date }),
    queryFn: async () => {
      const path = `/attendance/employees/${employeeId}/attendance_overview`;
      const { data } = await apiGet<{ data?: AttendanceOverview }>(path, { date }, undefined, {
        isUnasked: true,
      });
      return data ?? {};
    },
    staleTime: FIVE_MINUTES,
    enabled: !!employeeId,
  });
}

import { type AttendancePeriod, getDateRange } from '@/data/attendance/attendancePeriod';
import { useLeaveRecordDetails } from '@/data/attendance/attendanceQueries';
import type { CompanyCalendarDetails } from '@/data/attendance/CompanyCalendarDetails';

function useDetails(employeeId: number, period: AttendancePeriod) {
  const { fromDate, toDate } = getDateRange(period);
  return useLeaveRecordDetails(employeeId, { from_date: fromDate, to_date: toDate });
}

/**
 * Holidays and leaves of the shown period. The content above the days and the selection of tabs
 * come from the data of the whole month, so that nothing moves when another week of it loads.
 */
export function useCalendarDetails(employeeId: number, period: AttendancePeriod) {
  const calendar = useDetails(employeeId, period);
  const month = useDetails(employeeId, { ...period, calendarType: 'Month' });
  const ofPeriod: CompanyCalendarDetails = calendar.data?.data ?? {};
  const ofMonth = month.data?.data;
  return {
    calendar,
    ofMonth: ofMonth && {
      ...ofMonth,
      team_leave_requests_status_count: ofPeriod.team_leave_requests_status_count,
    },
    ofPeriod: { ...ofPeriod, can_show_team_leaves: ofMonth?.can_show_team_leaves },
    /**
     * True only during the first attempt to load: after a failure, the screen is shown without this
     * data.
     */
    isAwaited: month.isLoading && month.failureCount === 0,
  };
}

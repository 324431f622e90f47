import type { CalendarDateRange } from '@/data/attendance/attendancePeriod';
import {
  useMonthlyAttendanceRecords,
  useWeeklyAttendanceRecords,
} from '@/data/attendance/attendanceQueries';

export type CurrentRecords = ReturnType<typeof useMonthlyAttendanceRecords>;

/** The records of the period on show; a day is looked up in those of its month. */
export function useCurrentRecords(
  employeeId: number | undefined,
  { calendarType, fromDate: from, toDate: to, day = 0 }: CalendarDateRange,
): CurrentRecords {
  const weekly = useWeeklyAttendanceRecords(employeeId, { calendarType, from, to, day });
  const monthly = useMonthlyAttendanceRecords(employeeId, { calendarType, from, to });
  return calendarType === 'Week' ? weekly : monthly;
}

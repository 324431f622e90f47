import type { CalendarDateRange } from '@/data/attendance/attendancePeriod';
import {
  useMonthlyAttendanceRecords,
  useWeeklyAttendanceRecords,
} from '@/data/attendance/attendanceQueries';

export type CurrentRecords = ReturnType<typeof useMonthlyAttendanceRecords>;

/** The records of the shown period. For a single day, they are those of its month. */
export function useCurrentRecords(
  employeeId: number | undefined,
  { calendarType, fromDate: from, toDate: to, day = 0 }: CalendarDateRange,
): CurrentRecords {
  const weekly = useWeeklyAttendanceRecords(employeeId, { calendarType, from, to, day });
  const monthly = useMonthlyAttendanceRecords(employeeId, { calendarType, from, to });
  return calendarType === 'Week' ? weekly : monthly;
}

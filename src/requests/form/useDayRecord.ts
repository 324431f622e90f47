import type { UseQueryResult } from '@tanstack/react-query';
import { useAnswer } from '@/core/store/useAnswer';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { DayRecordsQuestion } from '@/data/attendance/dayRecordCalls';
import { attendanceSchedulerRecordsDaily } from '@/data/requests/excuse/excuseRequestActions';
import { showDay } from './formDays';

type Days = { data?: AttendanceDayRecord[] };

/** Nothing is asked before there is a day. */
export const askForDay = (
  employeeId: number,
  day: string,
  withPunches = false,
): DayRecordsQuestion | undefined =>
  day
    ? {
        employee_id: employeeId,
        dates: showDay(day),
        include_attendance_log_details: withPunches,
      }
    : undefined;

export const readDay = (query: UseQueryResult<Days>) => ({
  query,
  record: query.data?.data?.[0],
  isLoading: query.isLoading,
  /** A day that is known stays when it can't be read again. */
  error: query.isLoadingError ? query.error : null,
  retry: () => void query.refetch(),
});

export type DayAnswer = ReturnType<typeof readDay>;

/** The shifts of somebody's day. */
export const useDayRecord = (employeeId: number, day: string): DayAnswer =>
  readDay(useAnswer(attendanceSchedulerRecordsDaily, askForDay(employeeId, day)));

import type { UseQueryResult } from '@tanstack/react-query';
import { useAnswer } from '@/core/store/useAnswer';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { DayRecordsQuestion } from '@/data/attendance/dayRecordCalls';
import { attendanceSchedulerRecordsDaily } from '@/data/requests/excuse/excuseRequestActions';
import { showDay } from './formDays';

type Days = { data?: AttendanceDayRecord[] };

/** Undefined without a day, so that nothing is requested. */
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
  /** Not set if only a refetch has failed: the known record is still shown. */
  error: query.isLoadingError ? query.error : null,
  retry: () => void query.refetch(),
});

export type DayAnswer = ReturnType<typeof readDay>;

/** The employee's shifts on that day. */
export const useDayRecord = (employeeId: number, day: string): DayAnswer =>
  readDay(useAnswer(attendanceSchedulerRecordsDaily, askForDay(employeeId, day)));

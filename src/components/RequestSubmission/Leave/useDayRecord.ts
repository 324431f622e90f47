/*
 * Asks for one employee's attendance on a single day and hands back the first record.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { attendanceSchedulerRecordsDaily } from '@/data/requests/excuse/excuseRequestActions';
import { showDay } from './leaveDays';

/** The shifts of the leave's first day. */
export function useDayRecord(employeeId: number, day: string) {
  // An empty `day` passes undefined, not a request with a blank date.
  const { data, isLoading, error, refetch } = useAnswer(
    attendanceSchedulerRecordsDaily,
    day ? { employee_id: employeeId, dates: [showDay(day)] } : undefined,
  );
  return { record: data?.data?.[0], isLoading, error, retry: () => void refetch() };
}

import { useAnswer } from '@/core/store/useAnswer';
import { attendanceSchedulerRecordsDaily } from '@/data/requests/excuse/excuseRequestActions';
import { showDay } from '../../form/formDays';
import { askForDay, type DayAnswer, readDay } from '../../form/useDayRecord';

/**
 * The shifts of the leave's first day. Unlike in other forms, the service expects `dates`, a list.
 */
export function useLeaveDay(employeeId: number, day: string): DayAnswer {
  const question = askForDay(employeeId, day);
  return readDay(
    useAnswer(attendanceSchedulerRecordsDaily, question && { ...question, dates: [showDay(day)] }),
  );
}

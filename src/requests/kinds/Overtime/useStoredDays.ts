import { useAnswer } from '@/core/store/useAnswer';
import { getRecordsDetail } from '@/data/requests/overtime/overtimeRequestActions';
import { showDay } from '../../form/formDays';
import type { OvertimeValues } from './OvertimeValues';
import { nameShifts } from './overtimeDays';

type Form = { employeeId: number; values: OvertimeValues };

/**
 * The days of a form with their shifts, and the query for the records in which these are found.
 * `isUnasked` is for a form that can do without them.
 */
export function useStoredDays({ employeeId, values: { days } }: Form, isUnasked?: true) {
  const dates = days.flatMap(({ date, isShiftGuessed }) => (isShiftGuessed ? showDay(date) : []));
  const records = useAnswer(
    getRecordsDetail,
    dates.length > 0
      ? { params: { employee_id: employeeId, dates: [...new Set(dates)], isUnasked } }
      : undefined,
  );
  return { records, days: nameShifts(days, records.data?.data ?? []) };
}

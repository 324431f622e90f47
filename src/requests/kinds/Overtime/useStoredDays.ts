import { useAnswer } from '@/core/store/useAnswer';
import { getRecordsDetail } from '@/data/requests/overtime/overtimeRequestActions';
import { showDay } from '../../form/formDays';
import type { OvertimeValues } from './OvertimeValues';
import { nameShifts } from './overtimeDays';

type Form = { employeeId: number; values: OvertimeValues };

/** The days of a form, each with its own shift, and what has to be known for that. */
export function useStoredDays({ employeeId, values: { days } }: Form) {
  const dates = days.flatMap(({ date, isShiftGuessed }) => (isShiftGuessed ? showDay(date) : []));
  const records = useAnswer(
    getRecordsDetail,
    dates.length > 0
      ? { params: { employee_id: employeeId, dates: [...new Set(dates)] } }
      : undefined,
  );
  return { records, days: nameShifts(days, records.data?.data ?? []) };
}

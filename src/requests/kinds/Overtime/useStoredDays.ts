import { useAnswer } from '@/core/store/useAnswer';
import { getRecordsDetail } from '@/data/requests/overtime/overtimeRequestActions';
import { showDay } from '../../form/formDays';
import type { OvertimeValues } from './OvertimeValues';
import { nameShifts } from './overtimeDays';

type Form = { employeeId: number; values: OvertimeValues };

/** The days of a form with their shifts, and the query for the records in which these are found. */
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

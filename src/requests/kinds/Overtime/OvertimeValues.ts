/** One day of overtime, or one shift of a day; only days without a shift have no shift's id. */
export type OvertimeDayEntry = {
  /** "YYYY-MM-DD" */
  date: string;
  /** "01:30" */
  duration: string;
  shift_title: string;
  employee_shift_id?: number;
  /** A stored day may name only the times of its shift: the id is then that of the whole request. */
  isShiftGuessed?: true;
};

export type Compensation = 'paid_overtime' | 'time_off_in_lieu';

export type OvertimeValues = {
  days: OvertimeDayEntry[];
  compensation: Compensation | '';
  /** As typed; null: what the company's rules say. */
  rate: string | null;
};

export const EMPTY_OVERTIME: OvertimeValues = { days: [], compensation: '', rate: null };

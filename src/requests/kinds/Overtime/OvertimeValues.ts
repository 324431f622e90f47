/** Overtime of one shift, or of a day without shifts, which has no `employee_shift_id`. */
export type OvertimeDayEntry = {
  /** "YYYY-MM-DD" */
  date: string;
  /** "01:30" */
  duration: string;
  shift_title: string;
  employee_shift_id?: number;
  /**
   * The stored day has only the times of its shift, so `employee_shift_id` is that of the request.
   */
  isShiftGuessed?: true;
};

export type Compensation = 'paid_overtime' | 'time_off_in_lieu';

export type OvertimeValues = {
  days: OvertimeDayEntry[];
  compensation: Compensation | '';
  /** As typed; null: the rate of the company's rules. */
  rate: string | null;
};

export const EMPTY_OVERTIME: OvertimeValues = { days: [], compensation: '', rate: null };

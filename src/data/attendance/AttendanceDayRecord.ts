import type { PunchLocation } from '@/data/punch/PunchLocation';

/** Times of day are 12-hour texts ("08:00 AM") in the zone of the shift's location. */
export type EmployeeShift = {
  id: number;
  shift_start_time?: string | null;
  shift_end_time?: string | null;
  /** The windows for punching; each end falls back to the shift's own. */
  clocking_in_start_time?: string | null;
  clocking_in_end_time?: string | null;
  clocking_out_start_time?: string | null;
  clocking_out_end_time?: string | null;
  /** Recorded punches; empty until punched. */
  in_time?: string | null;
  out_time?: string | null;
  /** Any text marks an open shift, with punches at any time; "open" and "Timeframe" have names. */
  open_shift_type?: string | null;
  location?: PunchLocation | null;
  /** Minutes. */
  scheduled_break_duration?: number | null;
  actual_break_duration?: number | null;
  flexible_duration?: number | null;
  allowed_delay?: number | null;
  open_shift_duration?: number | null;
  /** Present only while a break runs. */
  last_break_started_at?: string | null;
  shift_color?: string | null;
};

/** One day of one employee. */
export type AttendanceDayRecord = {
  employee_shifts?: EmployeeShift[] | null;
  is_day_off?: boolean | null;
  is_holiday?: boolean | null;
  is_on_leave?: boolean | null;
  is_excused?: boolean | null;
  is_missed_shift?: boolean | null;
  shift_status?: string | null;
  status?: 'is_present' | 'is_absent' | 'incomplete' | 'not_required' | null;
  leave_type?: unknown;
  /** Minutes. */
  total_delay?: number | null;
  total_shortage?: number | null;
  in_punch?: unknown;
  out_punch?: unknown;
};

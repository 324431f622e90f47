import type { PunchLocation } from '@/data/punch/PunchLocation';
import type { AttendanceLog } from './AttendanceLog';

/** Times of day are 12-hour texts ("08:00 AM") in the zone of the shift's location. */
export type EmployeeShift = {
  id: number;
  shift_start_time?: string | null;
  shift_end_time?: string | null;
  /**
   * When punching in and out is permitted. A missing limit falls back to the start or end of the
   * shift.
   */
  clocking_in_start_time?: string | null;
  clocking_in_end_time?: string | null;
  clocking_out_start_time?: string | null;
  clocking_out_end_time?: string | null;
  /** Recorded punches; empty until punched. */
  in_time?: string | null;
  out_time?: string | null;
  /**
   * Any text marks an open shift, in which the employee may punch at any time. Two types have
   * names: "open" and "Timeframe".
   */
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
  /** The punches from which `in_time` and `out_time` come. */
  in_time_log?: AttendanceLog | null;
  out_time_log?: AttendanceLog | null;
  /** Minutes. */
  delay?: number | null;
  shortage?: number | null;
  actual_overtime?: number | null;
  is_shift_got_ended?: boolean | null;
};

/** Overtime that was approved for a day; durations are minutes. */
export type ApprovedOvertime = {
  employee_shift_id?: number;
  duration?: number;
  hour_rate?: number;
  overtime_reflection?: number;
};

/**
 * One employee's attendance on one day. Each request returns its own kind of shifts. Durations are
 * minutes.
 */
export type AttendanceDayRecord<Shift = EmployeeShift> = {
  id?: number;
  /** "YYYY-MM-DD" */
  date?: string;
  employee_shifts?: Shift[] | null;
  is_day_off?: boolean | null;
  is_holiday?: boolean | null;
  is_on_leave?: boolean | null;
  is_excused?: boolean | null;
  is_missed_shift?: boolean | null;
  shift_status?: string | null;
  status?: 'is_present' | 'is_absent' | 'incomplete' | 'not_required' | null;
  status_i18n?: string | null;
  leave_type?: unknown;
  leave_type_name_i18n?: string | null;
  total_delay?: number | null;
  total_shortage?: number | null;
  worked_duration?: number | null;
  /** Worked minus scheduled time. */
  difference?: number | null;
  punch_count?: number | null;
  in_punch?: unknown;
  out_punch?: unknown;
  /** Set only on days without shifts. */
  in_time?: string | null;
  out_time?: string | null;
  in_time_log?: AttendanceLog | null;
  out_time_log?: AttendanceLog | null;
  actual_overtime?: number | null;
  total_work_difference?: number | null;
  total_scheduled_duration?: number | null;
  total_actual_work_duration?: number | null;
  approved_overtimes?: ApprovedOvertime[] | null;
};

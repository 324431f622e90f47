import type { AttendanceDayRecord, EmployeeShift } from './AttendanceDayRecord';

/** `actual`, `allowed` and `reflection` are minutes. */
export type ShiftDeduction = {
  employee_shift_id?: number;
  type_i18n?: string;
  actual?: number;
  allowed?: number;
  reflection?: number;
};

/** A shift in the attendance tab, with its results. Durations are minutes. */
export type AttendanceShiftRecord = Omit<EmployeeShift, 'in_time' | 'out_time'> & {
  color?: string | null;
  shift_duration?: number | null;
  allowed_delay_time?: string | null;
  allowed_shortage_time?: string | null;
  half_day_leave_type?: string | null;
  in_time?: {
    value?: string | null;
    is_late?: boolean;
    message?: string | null;
    text?: string | null;
  } | null;
  out_time?: { value?: string | null; is_early_out?: boolean; message?: string | null } | null;
  worked_duration?: number | null;
  work_difference?: number | null;
  difference?: number | null;
  deductions?: ShiftDeduction[] | null;
};

/** A day in the attendance tab. */
export type AttendanceTabDay = AttendanceDayRecord<AttendanceShiftRecord>;

/** How many days of a period had each status. Only the report has the totals, in minutes. */
export type AttendanceRecordStats = {
  present?: number;
  absent?: number;
  incomplete?: number;
  late_in?: number;
  early_out?: number;
  not_required?: number;
  day_off?: number;
  unscheduled?: number;
  leave?: number;
  full_day_excuse?: number;
  business_trip?: number;
  holiday?: number;
  total_work_duration?: number;
  total_scheduled_duration?: number;
  total_differences?: number;
  total_overtime?: number;
};

export type AttendanceRecordsData = {
  records?: AttendanceTabDay[];
  stats?: AttendanceRecordStats;
  /** Spelled as the service spells it. */
  days_with_transctions?: string[];
};

/**
 * Reduces an attendance record to the one status that a calendar shows for the day. The checks run
 * from strongest to weakest and the first match returns, so their order is the rule: day off,
 * holiday or leave, planned shift, then what was recorded.
 */
export type AttendanceDayStatus =
  | 'day_off'
  | 'is_excused'
  | 'not_required'
  | 'published'
  | 'is_present'
  | 'late_in'
  | 'early_out'
  | 'is_absent'
  | 'incomplete'
  | 'is_missed_shift'
  // A day without a status. A string, because colours are looked up by status.
  | 'null';

/** The fields of an attendance record that decide the day's status. */
type DayFacts = {
  status?: string | null;
  shift_status?: string | null;
  leave_type?: unknown;
  is_day_off?: boolean | null;
  is_holiday?: boolean | null;
  is_missed_shift?: boolean | null;
  total_delay?: number | null;
  total_shortage?: number | null;
};

export function filterCalendarStatus(day: DayFacts): AttendanceDayStatus {
  const { status, total_delay: delay, total_shortage: shortage } = day;
  const isPublished = day.shift_status === 'published';
  // Only null and undefined mean no leave; an empty `leave_type` makes the day free.
  const isFree = Boolean(day.is_holiday) || (day.leave_type ?? undefined) !== undefined;
  if (day.is_day_off && !isPublished) return 'day_off';
  if (isFree) return status === 'not_required' ? 'is_excused' : 'not_required';
  if ((status ?? undefined) === undefined && isPublished && !day.is_day_off) return 'published';
  if (status === 'is_present') {
    // Both figures must be exactly 0. With delay 0 and shortage missing, none of these three lines
    // returns, and the day ends as 'is_missed_shift' or 'null'.
    if (delay === 0 && shortage === 0) return 'is_present';
    if ((delay ?? 0) > 0) return 'late_in';
    if ((shortage ?? 0) > 0) return 'early_out';
  }
  if (status === 'is_absent' || status === 'incomplete') return status;
  return day.is_missed_shift ? 'is_missed_shift' : 'null';
}

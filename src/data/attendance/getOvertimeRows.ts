import type { AttendanceTabDay } from './AttendanceRecordsData';

/** Durations are minutes; `rate` is the factor by which an hour is paid. */
export type OvertimeRow = { duration?: number; rate?: number; reflection?: number };

/**
 * The overtime approved for a day, or for one of its shifts. On a day with one shift, approvals at
 * the same rate are added up in one row. A day without approved overtime has one empty row.
 */
export function getOvertimeRows(
  { approved_overtimes, employee_shifts }: AttendanceTabDay,
  shiftId?: number,
): OvertimeRow[] {
  const rows = (approved_overtimes ?? []).map((overtime) => ({
    shiftId: overtime.employee_shift_id,
    duration: overtime.duration,
    rate: overtime.hour_rate,
    reflection: overtime.overtime_reflection,
  }));
  const [first] = rows;
  if (!first) return [{}];
  const isOneShift = (employee_shifts ?? []).length <= 1;
  if (rows.length > 1 && isOneShift && rows.every(({ rate }) => rate === first.rate)) {
    const sum = (pick: 'duration' | 'reflection') =>
      rows.reduce((total, row) => total + (row[pick] ?? 0), 0);
    return [{ duration: sum('duration'), rate: first.rate, reflection: sum('reflection') }];
  }
  return rows
    .filter((row) => shiftId === undefined || row.shiftId === shiftId)
    .map(({ shiftId: _, ...row }) => row);
}

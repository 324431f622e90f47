import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';

type Day = AttendanceDayRecord | undefined;

/** The shift for which a request is filed. */
export type ChosenShift = {
  /** null: the shift at `shiftIndex`. */
  shiftId: number | null;
  /** Index in the shifts of the day; the calendar has no ids of shifts. */
  shiftIndex: number;
};

/** The chosen shift; if the day doesn't have it, the first one. */
export function findShift(
  { shiftId, shiftIndex }: ChosenShift,
  day: Day,
): EmployeeShift | undefined {
  const shifts = day?.employee_shifts ?? [];
  return shifts.find(({ id }) => id === shiftId) ?? shifts[shiftIndex] ?? shifts[0];
}

/** "09:00 AM-05:00 PM". A flexible shift may have no times. */
export const getShiftTitle = ({ shift_start_time, shift_end_time }: Partial<EmployeeShift>) =>
  [shift_start_time, shift_end_time].filter(Boolean).join('-') || '--';

/** Options for a field in which a shift is chosen. */
export const getShiftOptions = (day: Day) =>
  (day?.employee_shifts ?? []).map((shift) => ({ id: shift.id, label: getShiftTitle(shift) }));

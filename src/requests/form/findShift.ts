import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';

type Day = AttendanceDayRecord | undefined;

/** Which shift of a day a form is about. */
export type ChosenShift = {
  /** null: the shift at `shiftIndex`. */
  shiftId: number | null;
  /** The calendar knows a shift by its place in the day. */
  shiftIndex: number;
};

/** The chosen shift, or the day's first where there is no such one. */
export function findShift(
  { shiftId, shiftIndex }: ChosenShift,
  day: Day,
): EmployeeShift | undefined {
  const shifts = day?.employee_shifts ?? [];
  return shifts.find(({ id }) => id === shiftId) ?? shifts[shiftIndex] ?? shifts[0];
}

/** "09:00 AM-05:00 PM" */
export const getShiftTitle = ({ shift_start_time, shift_end_time }: Partial<EmployeeShift>) =>
  `${shift_start_time}-${shift_end_time}`;

/** The shifts of a day, for a field that lets one of them be chosen. */
export const getShiftOptions = (day: Day) =>
  (day?.employee_shifts ?? []).map((shift) => ({ id: shift.id, label: getShiftTitle(shift) }));

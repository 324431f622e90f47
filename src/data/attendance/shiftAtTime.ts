import { convertTimeStringToMinutes } from '@/utils/shiftTimes';

type Time = string | null | undefined;

/** What is read of a shift: the service's clock texts, "09:05 AM". */
export type ShiftTimes = {
  shift_start_time?: Time;
  shift_end_time?: Time;
  clocking_in_start_time?: Time;
  clocking_in_end_time?: Time;
  clocking_out_start_time?: Time;
  clocking_out_end_time?: Time;
  in_time?: Time;
  out_time?: Time;
};

function holds(start: Time, end: Time, minute: number): boolean {
  if (!start || !end) return false;
  const from = convertTimeStringToMinutes(start);
  const to = convertTimeStringToMinutes(end);
  return from <= to ? from <= minute && minute <= to : minute >= from || minute <= to;
}

/** Whether the shift or one of its windows for punching holds this minute of the day. */
export const isEmployeeShiftActiveAtMinute = (shift: ShiftTimes, minute: number): boolean =>
  holds(shift.shift_start_time, shift.shift_end_time, minute) ||
  holds(shift.clocking_in_start_time, shift.clocking_in_end_time, minute) ||
  holds(shift.clocking_out_start_time, shift.clocking_out_end_time, minute);

/** Of a day with two shifts; where neither or both could be meant, it is the first. */
export function isOnFirstShiftAtTime(
  shifts: readonly ShiftTimes[] | null | undefined,
  time: string,
) {
  const [first, second] = shifts ?? [];
  if (!first || !second) return true;
  const minute = convertTimeStringToMinutes(time);
  return (
    isEmployeeShiftActiveAtMinute(first, minute) || !isEmployeeShiftActiveAtMinute(second, minute)
  );
}

/**
 * Whether people may punch in for the shift on the evening before its day. That is possible for a
 * shift that begins at midnight or soon after, if its window for punching in begins before
 * midnight.
 */
export function isFromMidnight(shift: ShiftTimes | null | undefined): boolean {
  const from = convertTimeStringToMinutes(shift?.clocking_in_start_time);
  const to = convertTimeStringToMinutes(shift?.clocking_in_end_time);
  return to < from && convertTimeStringToMinutes(shift?.shift_start_time) <= to;
}

/** Whether somebody who punches in at this minute does so on the evening before the shift's day. */
export const isOnEveOfShift = (shift: ShiftTimes | null | undefined, minute: number): boolean =>
  isFromMidnight(shift) && minute >= convertTimeStringToMinutes(shift?.clocking_in_start_time);

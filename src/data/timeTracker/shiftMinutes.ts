import type { Dayjs } from 'dayjs';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import {
  convertTimeStringToMinutes,
  getShiftDurationInMinutes as countMinutes,
  MINUTES_IN_DAY,
} from '@/utils/shiftTimes';
import { getNow } from '@/utils/timeOfDay';

const UTC_PLUS_3 = 10_800;
const SECONDS_IN_DAY = MINUTES_IN_DAY * 60;

/** The current minute of the day in the time zone that is `offset` seconds ahead of UTC. */
export function getMinutesInTimezone(
  offset: number | null = UTC_PLUS_3,
  now: Dayjs = getNow(),
): number {
  const seconds = now.unix() + (offset ?? 0);
  return Math.floor(seconds / 60) % MINUTES_IN_DAY;
}

/** Shift times are in the time zone of the shift's location, wherever the device is. */
export const getShiftMinute = (shift: EmployeeShift, now: Dayjs): number =>
  getMinutesInTimezone(shift.location?.timezone, now);

/**
 * By how many days the date at the shift's location is ahead of `date`, which the device may still
 * show. 0 for a shift that passes midnight anyway.
 */
export function countDaysAhead(shift: EmployeeShift, date: string | undefined, now: Dayjs): number {
  const { start, clockOutEnd } = getShiftTimes(shift);
  if (!date || clockOutEnd < start) return 0;
  const today = now.unix() + (shift.location?.timezone ?? UTC_PLUS_3);
  const days = Math.floor(today / SECONDS_IN_DAY) - Date.parse(date) / 1000 / SECONDS_IN_DAY;
  return Math.max(0, days) || 0;
}

/** A shift's times as minutes of the day. */
export function getShiftTimes(shift: EmployeeShift) {
  const start = convertTimeStringToMinutes(shift.shift_start_time);
  const end = convertTimeStringToMinutes(shift.shift_end_time);
  const read = (text: string | null | undefined, fallback: number) =>
    text ? convertTimeStringToMinutes(text) : fallback;
  return {
    start,
    end,
    clockInStart: read(shift.clocking_in_start_time, start),
    clockInEnd: read(shift.clocking_in_end_time, start),
    clockOutStart: read(shift.clocking_out_start_time, end),
    clockOutEnd: read(shift.clocking_out_end_time, end),
  };
}

/** Includes both limits. A window that ends before it starts passes midnight. */
export const isWithin = (minute: number, from: number, to: number): boolean =>
  countMinutes(from, minute) <= countMinutes(from, to);

/**
 * Minutes from the shift's start, negative before it. So the times of one shift can be compared and
 * subtracted even across midnight.
 */
export function countFromStart(shift: EmployeeShift, minute: number): number {
  const { start, clockOutEnd } = getShiftTimes(shift);
  const after = countMinutes(start, minute);
  return after <= countMinutes(start, clockOutEnd) ? after : after - MINUTES_IN_DAY;
}

/** The same for a time of day as the service sends it, such as "08:55 AM". */
export const countTextFromStart = (shift: EmployeeShift, time: string | null | undefined): number =>
  countFromStart(shift, convertTimeStringToMinutes(time));

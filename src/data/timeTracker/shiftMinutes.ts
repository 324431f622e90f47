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

/** The minute of the day as a clock shows it that is `offset` seconds ahead of UTC. */
export function getMinutesInTimezone(
  offset: number | null = UTC_PLUS_3,
  now: Dayjs = getNow(),
): number {
  const seconds = now.unix() + (offset ?? 0);
  return Math.floor(seconds / 60) % MINUTES_IN_DAY;
}

/** Shifts are read by the clock of their place, wherever the device is. */
export const getShiftMinute = (shift: EmployeeShift, now: Dayjs): number =>
  getMinutesInTimezone(shift.location?.timezone, now);

/**
 * How many days a shift's place is ahead of the day that the device still shows. What passes midnight
 * by itself doesn't count.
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

/** Both ends count; a window that ends before it starts passes midnight. */
export const isWithin = (minute: number, from: number, to: number): boolean =>
  countMinutes(from, minute) <= countMinutes(from, to);

/**
 * Minutes from the shift's start, negative before it, so that the times of one shift compare and
 * subtract as they are, also across midnight.
 */
export function countFromStart(shift: EmployeeShift, minute: number): number {
  const { start, clockOutEnd } = getShiftTimes(shift);
  const after = countMinutes(start, minute);
  return after <= countMinutes(start, clockOutEnd) ? after : after - MINUTES_IN_DAY;
}

/** The same for a time that the service recorded. */
export const countTextFromStart = (shift: EmployeeShift, time: string | null | undefined): number =>
  countFromStart(shift, convertTimeStringToMinutes(time));

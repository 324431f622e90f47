import { t } from '@/i18n/i18n';

/**
 * Times of day are minutes from midnight, 0 to 1439. In a range that passes midnight, times after
 * it continue up to 2879, so that they can be compared.
 */
export const MINUTES_IN_DAY = 1440;
const LAST_MINUTE = MINUTES_IN_DAY - 1;

type ClockType = 'clockin' | 'clockout' | (string & {});

/**
 * Reads the service's "08:30 AM". A text without "AM" counts as PM, so translated texts, such as
 * those of `TimeInMinutesToString`, give wrong results.
 */
export function convertTimeStringToMinutes(text: string | null | undefined): number {
  if (!text) return 0;
  const [clock = '', marker] = text.split(' ');
  const [hours = 0, minutes = 0] = clock.split(':').map(Number);
  return (hours % 12) * 60 + minutes + (marker === 'AM' ? 0 : 720);
}

/** Reads "08:30", "8:30 AM" and "17:30" alike; nothing for any other text. */
export function readClockText(text: string | null | undefined): number | undefined {
  const [, hours, minutes, marker] = /^(\d{1,2}):(\d{2})(?: ?([AP])M)?$/i.exec(text ?? '') ?? [];
  if (!hours) return undefined;
  const minute = Number(hours) * 60 + Number(minutes);
  return marker ? (minute % 720) + (marker.toUpperCase() === 'P' ? 720 : 0) : minute;
}

/** "8:05 AM" in the language of the app, to be read by people only. */
export function TimeInMinutesToString(minutes: number, withPeriod = true): string {
  const minuteOfDay = minutes % MINUTES_IN_DAY;
  const hour = Math.floor(minuteOfDay / 60);
  const clock = `${hour % 12 || 12}:${String(minuteOfDay % 60).padStart(2, '0')}`;
  return withPeriod ? `${clock} ${t(hour >= 12 ? 'PM' : 'AM')}` : clock;
}

export function getShiftDurationInMinutes(start: number, end: number): number {
  return end < start ? end - start + MINUTES_IN_DAY : end - start;
}

export function toShiftTimelineMinutes(
  minute: number,
  shiftStart: number,
  passesMidnight: boolean,
): number {
  const isAfterMidnight = passesMidnight && minute < MINUTES_IN_DAY && minute < shiftStart;
  return isAfterMidnight ? minute + MINUTES_IN_DAY : minute;
}

/** May be negative. */
export function getShiftElapsedMinutes(
  from: number,
  to: number,
  shiftStart: number,
  passesMidnight: boolean,
): number {
  return (
    toShiftTimelineMinutes(to, shiftStart, passesMidnight) -
    toShiftTimelineMinutes(from, shiftStart, passesMidnight)
  );
}

export function isTimeWithinShiftBounds(
  minute: number,
  start: number,
  end: number,
  passesMidnight: boolean,
): boolean {
  const onTimeline = toShiftTimelineMinutes(minute, start, passesMidnight);
  return start <= onTimeline && onTimeline <= (passesMidnight ? end + MINUTES_IN_DAY : end);
}

export function isExcuseEstimateTimeValid(
  minute: number,
  start: number,
  end: number,
  passesMidnight: boolean,
  hasMinimum: boolean,
  minimum: number,
): boolean {
  if (!isTimeWithinShiftBounds(minute, start, end, passesMidnight)) return false;
  return !hasMinimum || toShiftTimelineMinutes(minute, start, passesMidnight) >= minimum;
}

/** The first half of a half-day leave ends here and the second begins. */
export function getHalfDaySplitPointMinutes(start: number, end: number): number {
  return Math.floor(start + getShiftDurationInMinutes(start, end) / 2) % MINUTES_IN_DAY;
}

type Missing = null | undefined;

function isOnDayOfStart<Time extends string | number>(
  start: Time | Missing,
  time: Time | Missing,
  clockType: ClockType,
  isEqualAllowed: boolean,
  toMinute: (time: Time) => number,
): boolean {
  if (clockType === 'clockin') return true;
  if (start === time && !isEqualAllowed) return false;
  if (start === null || start === undefined || time === null || time === undefined) return true;
  return toMinute(start) <= toMinute(time) && toMinute(time) <= LAST_MINUTE;
}

/** Whether a time is after the start on the same day; otherwise it is on the next day. */
export function isTimeInCurrentDay(
  start: number | Missing,
  minute: number | Missing,
  clockType: ClockType,
  isEqualAllowed = false,
): boolean {
  return isOnDayOfStart(start, minute, clockType, isEqualAllowed, (value) => value);
}

/** The same for the service's clock texts. */
export function isTimeInCurrentDayShift(
  start: string | Missing,
  time: string | Missing,
  clockType: ClockType,
  isEqualAllowed = false,
): boolean {
  return isOnDayOfStart(start, time, clockType, isEqualAllowed, convertTimeStringToMinutes);
}

/** Whether a range runs past midnight; callers pass "0" for an end that is missing. */
export function checkIsOnNextDay(start: string, end: string): boolean {
  if (start === '0' || end === '0') return false;
  const isMorning = (text: string) => text.split(':')[1]?.split(' ')[1] === 'AM';
  return !isMorning(start) && isMorning(end);
}

export function getDifferenceInHours(first: number, second: number): number {
  return Math.abs(first - second);
}

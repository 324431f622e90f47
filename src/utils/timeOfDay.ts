/*
 * Sorts a time into a part of the day by its hour, and defines durations in milliseconds.
 */
import dayjs, { type Dayjs } from 'dayjs';

export const millisecondsInSecond = 1000;
export const millisecondsInMinute = 60 * millisecondsInSecond;
export const millisecondsInHour = 60 * millisecondsInMinute;

export type TimeOfDay = 'morning' | 'afternoon' | 'evening';

export function getNow(): Dayjs {
  return dayjs();
}

export function getTimeOfDay(time: Dayjs): TimeOfDay {
  const hour = time.hour();
  if (hour >= 5 && hour < 12) return 'morning';
  // Hours 0 to 4 also end here, so 02:00 is evening.
  return hour >= 12 && hour < 17 ? 'afternoon' : 'evening';
}

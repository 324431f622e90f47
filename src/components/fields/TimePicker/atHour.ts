import type { Dayjs } from 'dayjs';

/**
 * Sets the hour of a time whose date doesn't matter. If daylight saving time skips the hour today,
 * the result is on the next day.
 */
export function atHour(time: Dayjs, hour: number): Dayjs {
  const today = time.hour(hour);
  return today.hour() === hour ? today : time.add(1, 'day').hour(hour);
}

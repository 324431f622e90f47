import type { Dayjs } from 'dayjs';

/** For times of which only the clock counts: an hour that summer time skips today is that of tomorrow. */
export function atHour(time: Dayjs, hour: number): Dayjs {
  const today = time.hour(hour);
  return today.hour() === hour ? today : time.add(1, 'day').hour(hour);
}

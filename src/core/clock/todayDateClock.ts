import type { Dayjs } from 'dayjs';
import { createClock, useClock } from './createClock';

export const todayDateClock = createClock({
  getPeriod: (now) => now.startOf('day').valueOf(),
  toValue: (now) => now.startOf('day'),
  getDelay: (now) => now.add(1, 'day').startOf('day').diff(now),
});

/** The start of today in the device's time zone. It is the same object until midnight. */
export const useTodayDate = (): Dayjs => useClock(todayDateClock);

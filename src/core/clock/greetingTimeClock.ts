import type { Dayjs } from 'dayjs';
import { createClock, useClock } from './createClock';

/** The hours at which the greeting changes. */
const CHANGE_HOURS = [0, 5, 12, 17];

const getChange = (day: Dayjs, hour: number) => day.startOf('day').hour(hour);

const getLastChange = (now: Dayjs) =>
  getChange(now, CHANGE_HOURS.findLast((hour) => hour <= now.hour()) ?? 0);

export function getNextGreetingChangeTime(now: Dayjs): Dayjs {
  const hour = CHANGE_HOURS.find((change) => change > now.hour());
  return hour ? getChange(now, hour) : now.add(1, 'day').startOf('day');
}

export const greetingTimeClock = createClock({
  getPeriod: (now) => getLastChange(now).valueOf(),
  toValue: (now) => now,
  getDelay: (now) => getNextGreetingChangeTime(now).diff(now),
});

/**
 * The current time, for greetings. It only updates when the part of the day or the date changes.
 */
export const useGreetingTime = (): Dayjs => useClock(greetingTimeClock);

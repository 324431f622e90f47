import type { Dayjs } from 'dayjs';
import { createClock, useClock } from './createClock';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

function createTick(length: number, offset: number) {
  return createClock({
    getPeriod: (now) => Math.floor(now.valueOf() / length),
    toValue: (now) => now,
    getDelay: (now) => length - (now.valueOf() % length) + offset,
  });
}

// Half a second late, because a timer may fire slightly early and would still read the old minute.
const minuteTick = createTick(MINUTE, 500);
const secondTick = createTick(SECOND, 0);

/** The current time; re-renders each minute while enabled. */
export const useMinuteTick = (isEnabled: boolean): Dayjs => useClock(minuteTick, isEnabled);

/** The current time; re-renders each second while enabled. */
export const useSecondTick = (isEnabled: boolean): Dayjs => useClock(secondTick, isEnabled);

import type { Dayjs } from 'dayjs';
import { useSecondTick } from '@/core/clock/clockTicks';
import { getTimeTrackerCounter } from '@/data/timeTracker/getTimeTrackerCounter';
import type { TimeTrackerState } from '@/data/timeTracker/TimeTrackerState';

/** Runs by the minute, and by the second only during a break that somebody looks at. */
export function useTimeTrackerCounter(state: TimeTrackerState, isActive: boolean, now: Dayjs) {
  const isOnBreak = state.status === 'on-break';
  const second = useSecondTick(isOnBreak && isActive);
  return getTimeTrackerCounter(state, isOnBreak ? second : now);
}

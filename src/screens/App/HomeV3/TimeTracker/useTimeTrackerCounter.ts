import type { Dayjs } from 'dayjs';
import { useSecondTick } from '@/core/clock/clockTicks';
import { getTimeTrackerCounter } from '@/data/timeTracker/getTimeTrackerCounter';
import type { TimeTrackerState } from '@/data/timeTracker/TimeTrackerState';

/** Updates every minute, and every second only while a break is running and visible. */
export function useTimeTrackerCounter(state: TimeTrackerState, isActive: boolean, now: Dayjs) {
  const isOnBreak = state.status === 'on-break';
  const second = useSecondTick(isOnBreak && isActive);
  return getTimeTrackerCounter(state, isOnBreak ? second : now);
}

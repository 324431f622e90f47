import dayjs, { type Dayjs } from 'dayjs';
import { getTimeString } from '@/utils/durations';
import { countFromStart, countTextFromStart, getShiftMinute } from './shiftMinutes';
import type { TimeTrackerState } from './TimeTrackerState';

export type TimeTrackerCounter = {
  /** Worked today, "07:30". */
  workCounter: string;
  /** What is left of the running break, or by how much it is exceeded, "00:12:30". */
  breakSecondsCountdown?: string;
  isBreakExceeded: boolean;
  /** The break taken so far, unless one runs. */
  breakSecondsTime?: string;
};

function getMinutesOfRunningShift(state: TimeTrackerState, now: Dayjs): number {
  const { currentStateShift: shift, status } = state;
  if (!shift || (status !== 'running' && status !== 'on-break')) return 0;
  const breakStart = status === 'on-break' ? dayjs(shift.last_break_started_at) : now;
  // Work stands still from the minute in which the break began.
  const until = breakStart.isBefore(now) ? breakStart : now;
  const elapsed =
    countFromStart(shift, getShiftMinute(shift, until)) - countTextFromStart(shift, shift.in_time);
  // The device's clock may not have reached the recorded punch yet.
  return Math.max(0, elapsed) - (shift.actual_break_duration ?? 0);
}

export function getTimeTrackerCounter(state: TimeTrackerState, now: Dayjs): TimeTrackerCounter {
  const worked = state.timeBiasInMinutes + getMinutesOfRunningShift(state, now);
  const workCounter = getTimeString(worked);
  const shift = state.currentTimeShift;
  const taken = (shift?.actual_break_duration ?? 0) * 60;
  if (state.status !== 'on-break') {
    const breakSecondsTime = taken > 0 ? getTimeString(taken, 'seconds') : undefined;
    return { workCounter, isBreakExceeded: false, breakSecondsTime };
  }
  const running = Math.max(0, now.diff(shift?.last_break_started_at, 'second'));
  const left = (shift?.scheduled_break_duration ?? 0) * 60 - taken - running;
  return {
    workCounter,
    breakSecondsCountdown: getTimeString(Math.abs(left), 'seconds'),
    isBreakExceeded: left < 0,
  };
}

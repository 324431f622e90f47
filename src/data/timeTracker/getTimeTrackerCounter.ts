import dayjs, { type Dayjs } from 'dayjs';
import { getTimeString } from '@/utils/durations';
import { MINUTES_IN_DAY } from '@/utils/shiftTimes';
import { countDaysAhead, countFromStart, countTextFromStart, getShiftMinute } from './shiftMinutes';
import type { TimeTrackerState } from './TimeTrackerState';

export type TimeTrackerCounter = {
  /** Time worked today, "07:30". */
  workCounter: string;
  /**
   * What is left of the running break, or by how much it is exceeded, "00:12:30"; empty without a
   * running break.
   */
  breakSecondsCountdown: string;
  /** Length of today's breaks; empty during a break. */
  breakSecondsTime: string;
  /** The same in seconds, with the running break. */
  breakSecondsCounter: number;
  isBreakExceeded: boolean;
};

function getMinutesOfRunningShift(state: TimeTrackerState, now: Dayjs): number {
  const { currentStateShift: shift, status } = state;
  if (!shift || (status !== 'running' && status !== 'on-break')) return 0;
  const breakStart = status === 'on-break' ? dayjs(shift.last_break_started_at) : now;
  // Time worked counts only until the minute in which the break began.
  const until = breakStart.isBefore(now) ? breakStart : now;
  const elapsed =
    countDaysAhead(shift, state.date, until) * MINUTES_IN_DAY +
    countFromStart(shift, getShiftMinute(shift, until)) -
    countTextFromStart(shift, shift.in_time);
  // The device's clock may be behind the time of the recorded punch.
  return Math.max(0, elapsed) - (shift.actual_break_duration ?? 0);
}

export function getTimeTrackerCounter(state: TimeTrackerState, now: Dayjs): TimeTrackerCounter {
  const isOnBreak = state.status === 'on-break';
  const worked = state.timeBiasInMinutes + getMinutesOfRunningShift(state, now);
  const shift = state.currentTimeShift;
  const running = isOnBreak ? Math.max(0, now.diff(shift?.last_break_started_at, 'second')) : 0;
  const taken = (shift?.actual_break_duration ?? 0) * 60 + running;
  const left = (shift?.scheduled_break_duration ?? 0) * 60 - taken;
  return {
    workCounter: getTimeString(worked),
    breakSecondsCountdown: isOnBreak ? getTimeString(Math.abs(left), 'seconds') : '',
    breakSecondsTime: isOnBreak ? '' : getTimeString(taken, 'seconds'),
    breakSecondsCounter: taken,
    isBreakExceeded: left < 0,
  };
}

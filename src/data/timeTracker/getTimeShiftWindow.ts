import type { Dayjs } from 'dayjs';
import { getNow } from '@/utils/timeOfDay';
import { getShiftMinute, isWithin } from './shiftMinutes';
import type { CurrentShiftTimes, TimeTrackerState, TrackerPunchWindow } from './TimeTrackerState';

/** The punch that is due now. Where the two windows of a shift overlap, that is the punch in. */
export function getTimeShiftWindow(
  state: Pick<TimeTrackerState, 'currentTimeShift' | keyof CurrentShiftTimes>,
  now: Dayjs = getNow(),
): TrackerPunchWindow {
  const shift = state.currentTimeShift;
  if (!shift) return undefined;
  if (shift.open_shift_type) {
    if (!shift.in_time) return 'punch_in';
    return shift.out_time ? undefined : 'punch_out';
  }
  const minute = getShiftMinute(shift, now);
  if (isWithin(minute, state.currentTimeShiftClockInStart, state.currentTimeShiftClockInEnd)) {
    return 'punch_in';
  }
  return isWithin(minute, state.currentTimeShiftClockOutStart, state.currentTimeShiftClockOutEnd)
    ? 'punch_out'
    : undefined;
}

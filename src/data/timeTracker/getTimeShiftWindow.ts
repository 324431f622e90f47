import type { Dayjs } from 'dayjs';
import { getNow } from '@/utils/timeOfDay';
import { getShiftMinute, getShiftTimes, isWithin } from './shiftMinutes';
import type { TimeTrackerState, TrackerPunchWindow } from './TimeTrackerState';

/** Where the two windows of a shift overlap, it is time to punch in. */
export function getTimeShiftWindow(
  { currentTimeShift: shift }: Pick<TimeTrackerState, 'currentTimeShift'>,
  now: Dayjs = getNow(),
): TrackerPunchWindow {
  if (!shift) return undefined;
  if (shift.open_shift_type) {
    if (!shift.in_time) return 'punch_in';
    return shift.out_time ? undefined : 'punch_out';
  }
  const minute = getShiftMinute(shift, now);
  const { clockInStart, clockInEnd, clockOutStart, clockOutEnd } = getShiftTimes(shift);
  if (isWithin(minute, clockInStart, clockInEnd)) return 'punch_in';
  return isWithin(minute, clockOutStart, clockOutEnd) ? 'punch_out' : undefined;
}

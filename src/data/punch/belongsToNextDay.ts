import type { Dayjs } from 'dayjs';
import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { isFromMidnight, isOnEveOfShift } from '@/data/attendance/shiftAtTime';
import {
  countDaysAhead,
  getShiftMinute,
  getShiftTimes,
  isWithin,
} from '@/data/timeTracker/shiftMinutes';
import { formatInEnglish } from '@/utils/dateFormats';

type Day = Pick<AttendanceDayRecord, 'employee_shifts'>;

/** A device west of the shift's place still shows the day before when it is past midnight there. */
const isNextDayThere = (shift: EmployeeShift, now: Dayjs): boolean =>
  countDaysAhead(shift, formatInEnglish(now, 'YYYY-MM-DD'), now) > 0;

const isRunning = (shift: EmployeeShift, now: Dayjs): boolean => {
  const { start, clockOutEnd } = getShiftTimes(shift);
  const isIn = Boolean(shift.in_time) && !shift.out_time;
  return (
    isIn && !isNextDayThere(shift, now) && isWithin(getShiftMinute(shift, now), start, clockOutEnd)
  );
};

/** Whether somebody is in a shift of this day that can still be punched out. */
export const isInShift = (day: Day | undefined, now: Dayjs): boolean =>
  (day?.employee_shifts ?? []).some((shift) => isRunning(shift, now));

/**
 * Whether a punch at this moment belongs to the next day, because people may already punch in for a
 * shift that begins at midnight. While a shift of today can be punched out, the punch belongs to
 * that. Today's shifts count as well: the evening before them is over, also if tomorrow is free.
 */
export function belongsToNextDay(
  today: Day | undefined,
  tomorrow: Day | undefined,
  now: Dayjs,
): boolean {
  if (!tomorrow || isInShift(today, now)) return false;
  return [...(today?.employee_shifts ?? []), ...(tomorrow.employee_shifts ?? [])].some(
    (shift) =>
      isOnEveOfShift(shift, getShiftMinute(shift, now)) ||
      (isFromMidnight(shift) && isNextDayThere(shift, now)),
  );
}

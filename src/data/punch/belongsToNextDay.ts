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

type Day = Pick<
  AttendanceDayRecord,
  'employee_shifts' | 'is_day_off' | 'is_holiday' | 'is_on_leave'
>;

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

/**
 * Whether a punch at this moment belongs to the next day, because people may already punch in for a
 * shift that begins at midnight. While a shift of today can be punched out, the punch belongs to
 * that.
 */
export function belongsToNextDay(
  today: Day | undefined,
  tomorrow: Day | undefined,
  now: Dayjs,
): boolean {
  if (!tomorrow || today?.employee_shifts?.some((shift) => isRunning(shift, now))) return false;
  const isFree = tomorrow.is_day_off || tomorrow.is_holiday || tomorrow.is_on_leave;
  const known = tomorrow.employee_shifts ?? [];
  // If the service doesn't list the next day's shifts yet, they are taken to be like today's.
  const shifts = known.length > 0 || isFree ? known : (today?.employee_shifts ?? []);
  return shifts.some(
    (shift) =>
      isOnEveOfShift(shift, getShiftMinute(shift, now)) ||
      (isFromMidnight(shift) && isNextDayThere(shift, now)),
  );
}

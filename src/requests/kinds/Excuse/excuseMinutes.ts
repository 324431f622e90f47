import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { countTextFromStart } from '@/data/timeTracker/shiftMinutes';
import {
  convertTimeStringToMinutes,
  getShiftDurationInMinutes,
  getShiftElapsedMinutes,
  isExcuseEstimateTimeValid,
} from '@/utils/shiftTimes';

/** Minutes; without a value there is no limit. */
type Cap = number | null | undefined;

export const capExcuseMinutes = (requested: number, monthly: Cap, daily: Cap): number =>
  Math.min(requested, monthly ?? requested, daily ?? requested);

/** Makes up for floating-point errors: 2.05 * 60 is slightly less than 123. */
const ROUNDING = 1e-6;

export const hoursLimitToMinutes = (hours: Cap): Cap =>
  typeof hours === 'number' ? Math.floor(hours * 60 + ROUNDING) : hours;

/** When both limits leave the same time, the daily one counts as the cap. */
export const isCappedByDailyLimit = (daily: Cap, other: number): boolean =>
  typeof daily === 'number' && daily <= other;

export function middleOfDayMinutes(from: string | undefined, to: string | undefined): number {
  if (!from?.trim() || !to?.trim()) return 0;
  return getShiftDurationInMinutes(
    convertTimeStringToMinutes(from),
    convertTimeStringToMinutes(to),
  );
}

type Asked = {
  requestedMinutes: number;
  monthlyRemainingMinutes: Cap;
  dailyRemainingMinutes: Cap;
};

/** Whether the daily limit, and not the monthly one, shortens the absence. */
export const shouldShowDailyCapHelper = ({
  requestedMinutes,
  monthlyRemainingMinutes: monthly,
  dailyRemainingMinutes: daily,
}: Asked): boolean =>
  typeof daily === 'number' && daily < requestedMinutes && daily <= (monthly ?? daily);

type Times = { minute: number; start: number; end: number; passesMidnight: boolean };

function readTimes(shift: EmployeeShift, time: string | null | undefined): Times {
  const start = convertTimeStringToMinutes(shift.shift_start_time);
  const end = convertTimeStringToMinutes(shift.shift_end_time);
  return { minute: convertTimeStringToMinutes(time), start, end, passesMidnight: end < start };
}

/** An arrival up to this minute isn't late. */
const getLatestArrival = (shift: EmployeeShift, start: number) =>
  start + (shift.flexible_duration ?? 0) + (shift.allowed_delay ?? 0);

/** Whether the shift allows this time as an expected arrival or departure. */
export function isEstimatePossible(shift: EmployeeShift, time: string, isLate: boolean): boolean {
  const { minute, start, end, passesMidnight } = readTimes(shift, time);
  const earliest = getLatestArrival(shift, start);
  return isExcuseEstimateTimeValid(minute, start, end, passesMidnight, isLate, earliest);
}

/** Minutes of absence for an arrival or departure at this time, at most the whole shift. */
export function getEstimatedMinutes(
  shift: EmployeeShift,
  time: string | null | undefined,
  isLate: boolean,
): number {
  const { start, end, passesMidnight } = readTimes(shift, time);
  // An arrival before the shift, possibly before midnight, counts as its start.
  const minute = start + Math.max(0, countTextFromStart(shift, time));
  const minutes = isLate
    ? getShiftElapsedMinutes(getLatestArrival(shift, start), minute, start, passesMidnight)
    : getShiftElapsedMinutes(minute, end, start, passesMidnight);
  return Math.min(Math.max(0, minutes), getShiftDurationInMinutes(start, end));
}

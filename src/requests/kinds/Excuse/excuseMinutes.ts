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

/** Far less than a minute, and more than 2.05 × 60 falls short of 123. */
const ROUNDING = 1e-6;

export const hoursLimitToMinutes = (hours: Cap): Cap =>
  typeof hours === 'number' ? Math.floor(hours * 60 + ROUNDING) : hours;

/** Between the two limits, the day's is the one to name when both are reached at once. */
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

/** Whether the day's limit is what cuts an absence short. */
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

/** Until then nobody is late. */
const getLatestArrival = (shift: EmployeeShift, start: number) =>
  start + (shift.flexible_duration ?? 0) + (shift.allowed_delay ?? 0);

/** Whether somebody can come or go at this time, as far as the shift is concerned. */
export function isEstimatePossible(shift: EmployeeShift, time: string, isLate: boolean): boolean {
  const { minute, start, end, passesMidnight } = readTimes(shift, time);
  const earliest = getLatestArrival(shift, start);
  return isExcuseEstimateTimeValid(minute, start, end, passesMidnight, isLate, earliest);
}

/** The absence that comes of arriving or leaving at this time; never more than the shift. */
export function getEstimatedMinutes(
  shift: EmployeeShift,
  time: string | null | undefined,
  isLate: boolean,
): number {
  const { start, end, passesMidnight } = readTimes(shift, time);
  // Who came early, maybe before midnight, was there from the start.
  const minute = start + Math.max(0, countTextFromStart(shift, time));
  const minutes = isLate
    ? getShiftElapsedMinutes(getLatestArrival(shift, start), minute, start, passesMidnight)
    : getShiftElapsedMinutes(minute, end, start, passesMidnight);
  return Math.min(Math.max(0, minutes), getShiftDurationInMinutes(start, end));
}

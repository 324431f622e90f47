import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { findShift } from '../../form/findShift';
import { toDay } from '../../form/formDays';
import type { ExcuseValues } from './ExcuseValues';
import {
  capExcuseMinutes,
  getEstimatedMinutes,
  hoursLimitToMinutes,
  middleOfDayMinutes,
} from './excuseMinutes';

/** What the service knows about the excused day. */
export type ExcuseContext = {
  /** Undefined while it loads, and when the service has no record of the day. */
  day?: AttendanceDayRecord;
  isDayKnown: boolean;
  limits?: ExcuseRequestLimits | null;
  /** The request that is changed. */
  request?: RequestDetails;
};

const isLate = ({ type }: ExcuseValues) => type === 'late_arrival';
/** Whether the absence follows from a punch; otherwise the employee enters it. */
export const isMeasured = (excuse: ExcuseValues) =>
  isLate(excuse) || excuse.type === 'early_departure';

/** Minutes of delay or shortage recorded so far. */
export function getRecordedAbsence(excuse: ExcuseValues, shift: EmployeeShift | undefined): number {
  if (!isMeasured(excuse)) return 0;
  return (isLate(excuse) ? shift?.delay : shift?.shortage) ?? 0;
}

/** The remainder is negative when the limit was lowered after it had been used. */
export const isUsedUp = (left: number | null | undefined): boolean => !left || left < 0;

/** Minutes that the limits leave; undefined without a limit. */
export function getCaps({ type }: ExcuseValues, limits: ExcuseRequestLimits | null | undefined) {
  const hasDaily = limits?.requests_daily_hour_limit_enabled && type !== 'full_day';
  return {
    monthly: limits?.requests_hour_limit_enabled
      ? hoursLimitToMinutes(Math.max(0, limits.remaining_hours ?? 0))
      : undefined,
    daily: hasDaily ? Math.round(Math.max(0, limits.remaining_daily_hours ?? 0) * 60) : undefined,
  };
}

/** Whether the absence has to be estimated: nothing is recorded yet, and the shift runs. */
export const isEstimated = (excuse: ExcuseValues, shift: EmployeeShift | undefined): boolean =>
  isMeasured(excuse) && !!shift && !getRecordedAbsence(excuse, shift) && !shift.is_shift_got_ended;

/** An edited request has its minutes, but not the expected time from which they were calculated. */
export const getEstimate = ({ estimate, minutes }: ExcuseValues, shift: EmployeeShift) =>
  estimate ?? (minutes === null ? shift.in_time : null);

/** Minutes of absence as chosen or recorded, before the limits are applied. */
export function getRequestedMinutes(
  excuse: ExcuseValues,
  shift: EmployeeShift | undefined,
): number | null {
  const recorded = getRecordedAbsence(excuse, shift);
  if (recorded) return Math.min(excuse.minutes ?? recorded, recorded);
  if (!shift || !isEstimated(excuse, shift)) return null;
  const time = getEstimate(excuse, shift);
  return time ? getEstimatedMinutes(shift, time, isLate(excuse)) : excuse.minutes;
}

/** The excuse as it will be filed: with its shift, and with the minutes that are left for it. */
export function getFiledExcuse(excuse: ExcuseValues, { day, limits }: ExcuseContext): ExcuseValues {
  const shift = findShift(excuse, day);
  const { monthly, daily } = getCaps(excuse, limits);
  const requested = getRequestedMinutes(excuse, shift);
  const isInside = excuse.type === 'middle_of_day';
  return {
    ...excuse,
    shiftId: shift?.id ?? null,
    minutes: requested === null ? null : capExcuseMinutes(requested, monthly, daily),
    from: isInside ? excuse.from || (shift?.shift_start_time ?? '') : '',
    to: isInside ? excuse.to || (shift?.shift_end_time ?? '') : '',
  };
}

/** Whether the employee has yet to say how long the absence is; a recorded one has its length. */
export const isLengthMissing = (filed: ExcuseValues, shift: EmployeeShift | undefined): boolean =>
  filed.type === 'middle_of_day'
    ? middleOfDayMinutes(filed.from, filed.to) === 0
    : isEstimated(filed, shift) && !filed.minutes;

/** Whether a typed start and end exceed the daily limit; other absences are capped. */
export function isTooLongForDay(
  filed: ExcuseValues,
  limits: ExcuseRequestLimits | null | undefined,
): boolean {
  const { daily } = getCaps(filed, limits);
  return !!daily && middleOfDayMinutes(filed.from, filed.to) > daily;
}

export type ExcuseObstacle =
  'pendingRequest' | 'windowClosed' | 'monthlyLimit' | 'dailyLimit' | 'notNeeded';

/** Why this day can't be excused, if so; the first reason counts. */
export function findObstacle(
  excuse: ExcuseValues,
  { day, isDayKnown, limits, request }: ExcuseContext,
): ExcuseObstacle | undefined {
  if (limits?.existing_excuse_request?.some(({ status }) => status?.toLowerCase() === 'pending')) {
    return 'pendingRequest';
  }
  const isWindowClosed =
    getWindow(limits) !== undefined && (limits?.remaining_window_days_limit ?? 1) <= 0;
  if (isWindowClosed && !keepsDayAndReason(excuse, request)) return 'windowClosed';
  const isCountReached =
    limits?.requests_count_limit_enabled && isUsedUp(limits.remaining_requests_count);
  const isTimeReached = limits?.requests_hour_limit_enabled && isUsedUp(limits.remaining_hours);
  if (isCountReached || isTimeReached) return 'monthlyLimit';
  if (getCaps(excuse, limits).daily === 0) return 'dailyLimit';
  return isExcuseNotNeeded(excuse, { day, isDayKnown }) ? 'notNeeded' : undefined;
}

/** The employee doesn't work on that day; true even if another obstacle is reported first. */
export const isExcuseNotNeeded = (
  { date }: ExcuseValues,
  { day, isDayKnown }: Pick<ExcuseContext, 'day' | 'isDayKnown'>,
): boolean => !!date && isDayKnown && isFree(day);

/** Days within which an excuse has to be filed. */
export const getWindow = (limits: ExcuseRequestLimits | null | undefined) =>
  limits?.submission_window_limit_enabled
    ? (limits.submission_window_days_limit ?? undefined)
    : undefined;

/** A changed request with the same day and reason isn't checked against the deadline again. */
function keepsDayAndReason({ date, reasonType }: ExcuseValues, request?: RequestDetails): boolean {
  const { date: day, reason_type } = (request ?? {}) as { date?: string; reason_type?: string };
  return !!day && toDay(day) === date && reason_type?.toLowerCase() === reasonType;
}

const isFree = (day: AttendanceDayRecord | undefined) =>
  !day?.employee_shifts?.length || !!(day.is_day_off || day.is_holiday || day.is_on_leave);

/** Why the employee doesn't work on that day, as the last part of a translation key. */
export function getFreeReason(day: AttendanceDayRecord | undefined) {
  const reasons = [
    !day?.employee_shifts?.length && 'no_shift',
    day?.is_day_off && 'day_off',
    day?.is_holiday && 'public_holiday',
    day?.is_on_leave && 'approved_leave',
  ] as const;
  const [reason, ...others] = reasons.filter((each) => !!each);
  return reason && others.length === 0 ? reason : 'scheduled_time_off';
}

/** The shift has ended without a recorded absence, so there is nothing to excuse. */
export function isNothingRecorded(excuse: ExcuseValues, shift: EmployeeShift | undefined): boolean {
  if (!isMeasured(excuse) || !shift?.is_shift_got_ended) return false;
  const punch = isLate(excuse) ? shift.in_time : shift.out_time;
  return !getRecordedAbsence(excuse, shift) || !punch;
}

import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { isOnEveOfShift, isOnFirstShiftAtTime } from '@/data/attendance/shiftAtTime';
import {
  checkIsOnNextDay,
  getDifferenceInHours,
  getShiftDurationInMinutes,
  MINUTES_IN_DAY,
  convertTimeStringToMinutes as read,
} from '@/utils/shiftTimes';
import {
  type RequestsState,
  RequestsStateEnum,
  type RequestsType,
  RequestsTypeEnum,
} from './RequestsStateEnum';

type Day = AttendanceDayRecord | undefined;

/**
 * How a punch at a given time relates to the day's shift. Times are compared as minutes of one day:
 * no punch window may pass midnight, except at the end of an open shift and for somebody who has
 * punched in.
 */
export type PunchMoment = {
  /** Undefined on a day without shifts. */
  shift: EmployeeShift | undefined;
  isInWindow: boolean;
  /** The employee has punched in, and a punch out now would be too early. */
  isEarly: boolean;
  /** The employee has punched in and worked the whole shift. */
  isOver: boolean;
  /** The minutes left to work; on an open shift, the minutes worked so far. */
  minutes: number;
  kind: RequestsState;
  label: 'record_a_punch' | 'CLOCK_IN' | 'CLOCK_OUT';
  getRequest: (isOutOfRange: boolean) => RequestsType;
};

/**
 * Minutes since `time`. When `now` is earlier than `time`, either a night shift has passed
 * midnight, or the device's clock is behind the service's.
 */
const countSince = (time: number, now: number, passesMidnight: boolean) =>
  now < time && passesMidnight
    ? getShiftDurationInMinutes(time, now)
    : getDifferenceInHours(now, time);

const isBetween = (minute: number, from: number, to: number) => from <= minute && minute <= to;

function getLabel(day: Day, isInWindow: boolean, isOut: boolean): PunchMoment['label'] {
  const isFree = !day?.employee_shifts?.length || day.is_day_off || day.is_on_leave;
  if (!isInWindow || isFree) return 'record_a_punch';
  return isOut ? 'CLOCK_OUT' : 'CLOCK_IN';
}

/** Whether there is a midnight between the punch in and the end of the shift. */
const isOvernight = (shift: EmployeeShift | undefined): boolean =>
  read(shift?.shift_end_time) < read(shift?.shift_start_time) ||
  isOnEveOfShift(shift, read(shift?.in_time));

/** After midnight, the time since the punch in decides whether a shift is over. */
function isShiftOver(shift: EmployeeShift | undefined, now: number): boolean {
  const end = read(shift?.shift_end_time);
  if (!isOvernight(shift)) return now >= end;
  const start = read(shift?.in_time);
  return getShiftDurationInMinutes(start, now) >= getShiftDurationInMinutes(start, end);
}

/** `time` has the service's format: "09:05 AM". */
export function readFixedShift(day: Day, time: string): PunchMoment {
  const shifts = day?.employee_shifts ?? [];
  const shift = isOnFirstShiftAtTime(shifts, time) ? shifts[0] : shifts[1];
  const now = read(time);
  const start = read(shift?.shift_start_time);
  const end = read(shift?.shift_end_time);
  const first = read(shift?.clocking_in_start_time);
  const last = read(shift?.clocking_in_end_time);
  const isComingTime =
    Boolean(shift) &&
    (isBetween(now, first, last) ||
      (Boolean(shift?.in_time) && last < first && (first <= now || now <= last)));
  const isLeavingTime =
    Boolean(shift) &&
    isBetween(now, read(shift?.clocking_out_start_time), read(shift?.clocking_out_end_time));
  const isOver = Boolean(shift?.in_time) && isShiftOver(shift, now);
  const isWorking = Boolean(shift?.in_time) && !isOver;
  // After a punch in only a punch out is possible, even while the window for punching in is still
  // open.
  const isInWindow = isComingTime && !isWorking;
  const isOutWindow = isLeavingTime || (isComingTime && isWorking);
  const isEarly = isWorking && isOutWindow;
  const latest = start + (shift?.flexible_duration ?? 0) + (shift?.allowed_delay ?? 0);

  const { ARRIVED_LATE, LEAVE_EARLY, OUT_OF_WINDOW, PUNCHING } = RequestsStateEnum;
  const getKind = () => {
    if (isInWindow && now > latest) return ARRIVED_LATE;
    if (isEarly) return LEAVE_EARLY;
    return isInWindow || isOutWindow ? PUNCHING : OUT_OF_WINDOW;
  };
  const worked = countSince(read(shift?.in_time), now, isOvernight(shift));
  const left = getShiftDurationInMinutes(start, end) - worked;
  return {
    shift,
    isInWindow: isInWindow || isOutWindow,
    isEarly,
    isOver: isOver && isOutWindow,
    // After an early punch in, the shift still ends at its planned time.
    minutes: left > 0 ? left : getDifferenceInHours(now, end),
    kind: getKind(),
    label: getLabel(day, isInWindow || isOutWindow, isOutWindow),
    getRequest: (isOutOfRange) => {
      if (isInWindow) return RequestsTypeEnum.Take_THE_DAY_OFF_OR_CALL_IN_SICK;
      if (!isOutOfRange) return RequestsTypeEnum.Hide_Button;
      return isOutWindow
        ? RequestsTypeEnum.SUBMIT_CORRECTION_REQUEST
        : RequestsTypeEnum.SUBMIT_REQUEST;
    },
  };
}

/**
 * The one of two open shifts that is running. In its first and last minute, a shift doesn't count
 * as running yet.
 */
function chooseOpenShift(shifts: readonly EmployeeShift[], now: number) {
  const running = shifts
    .slice(0, 2)
    .find(
      ({ shift_start_time, shift_end_time }) =>
        read(shift_start_time) < now && now < read(shift_end_time),
    );
  return running ?? shifts[0];
}

export function readOpenShift(day: Day, time: string): PunchMoment {
  const now = read(time);
  const shift = chooseOpenShift(day?.employee_shifts ?? [], now);
  const from = shift?.clocking_in_start_time;
  const to = shift?.clocking_out_end_time;
  const passesMidnight = checkIsOnNextDay(from ?? '0', to ?? '0');
  const lastMinute = read(to) + (passesMidnight ? MINUTES_IN_DAY : 0);
  const isInWindow = Boolean(shift) && isBetween(now, read(from), lastMinute);
  const isIn = Boolean(shift?.in_time);
  const minutes = countSince(read(shift?.in_time), now, passesMidnight);
  const isOver = isIn && minutes > (shift?.open_shift_duration ?? 0);
  const isEarly = isIn && !isOver;
  return {
    shift,
    isInWindow,
    isEarly,
    isOver,
    minutes,
    kind: isEarly ? RequestsStateEnum.LEAVE_EARLY : RequestsStateEnum.PUNCHING,
    label: getLabel(day, isInWindow, isIn),
    getRequest: (isOutOfRange) => {
      if (isOutOfRange && !isIn) return RequestsTypeEnum.Take_THE_DAY_OFF_OR_CALL_IN_SICK;
      return isOutOfRange || !isInWindow
        ? RequestsTypeEnum.SUBMIT_REQUEST
        : RequestsTypeEnum.Hide_Button;
    },
  };
}

import type { AttendanceDayRecord, EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { isOnEveOfShift } from '@/data/attendance/shiftAtTime';
import type { Translate } from '@/i18n/i18n';
import { readDay } from '@/utils/dateFormats';
import {
  convertTimeStringToMinutes,
  isTimeInCurrentDay,
  isTimeInCurrentDayShift,
  MINUTES_IN_DAY,
  TimeInMinutesToString,
} from '@/utils/shiftTimes';
import { findShift } from '../../form/findShift';
import type { CorrectionValues, DayOffset, Side } from './CorrectionValues';

/**
 * Allowed times for a punch, without both limits, in minutes of the day. Minutes above 1439 are on
 * the next day, negative ones on the day before.
 */
export type TimeWindow = {
  minTime: number;
  maxTime: number;
  /** When the day's first shift starts; empty while that shift itself is corrected. */
  dayStart: string;
};

const NO_START = -MINUTES_IN_DAY - 1;
/** The last minute of the next day. */
const NO_END = 2 * MINUTES_IN_DAY - 1;

type Text = string | null | undefined;
const firstOf = (...texts: Text[]) => convertTimeStringToMinutes(texts.find((text) => text));

/**
 * Upper limit for a clock-in: the first departure that is given, otherwise the end of the shift's
 * day.
 */
function getLatestArrival(shift: EmployeeShift | undefined, ...departures: Text[]): number {
  if (departures.some((text) => text)) return firstOf(...departures);
  return isNightShift(shift) ? NO_END : MINUTES_IN_DAY - 1;
}

/**
 * Moves an upper limit before the arrival to the next day. An arrival after midnight of a night
 * shift doesn't count here, but the start of the shift does.
 */
function settleEnd(end: number, shift: EmployeeShift | undefined): number {
  const arrival = isAfterMidnight(shift?.in_time, shift) ? '' : shift?.in_time;
  const start = firstOf(arrival, shift?.shift_start_time);
  const isSettled = end >= MINUTES_IN_DAY || isTimeInCurrentDay(start, end, '');
  return isSettled ? end : end + MINUTES_IN_DAY;
}

/**
 * Lower limit for a clock-out: the first time that is given, moved to the next day if it is after
 * midnight of a night shift.
 */
function getEarliestEnd(shift: EmployeeShift | undefined, ...texts: Text[]): number {
  const arrival = texts.find((text) => text);
  return firstOf(arrival) + (isAfterMidnight(arrival, shift) ? MINUTES_IN_DAY : 0);
}

/** Stands for an arrival on the day before, as all other punches are on the day of the shift. */
const MIDNIGHT = '12:00 AM';

/** The times allowed for a punch: after the one before it, and before the next one. */
export function getTimeWindow(
  correction: CorrectionValues,
  day: AttendanceDayRecord | undefined,
  side: Side,
): TimeWindow {
  const shifts = (day?.employee_shifts ?? []).map((each) =>
    isArrivalOnEve(correction.date, each.in_time, each.in_time_log, each)
      ? { ...each, in_time: MIDNIGHT }
      : each,
  );
  const shift = findShift(correction, { employee_shifts: shifts });
  const [first, second] = shifts;
  const neighbours = { day, shift, first, second };
  const isOnEve = correction.in?.dayOffset === -1;
  const proposed = isOnEve
    ? { ...correction, in: { ...correction.in, time: MIDNIGHT } }
    : correction;
  return !second || shift?.id === first?.id
    ? getFirstWindow(proposed, neighbours, side)
    : getLaterWindow(proposed, neighbours, side);
}

type Proposed = Record<Side, { time: string } | null>;

type Neighbours = {
  day: AttendanceDayRecord | undefined;
  shift: EmployeeShift | undefined;
  first: EmployeeShift | undefined;
  second: EmployeeShift | undefined;
};

function getFirstWindow(
  { in: proposedIn, out: proposedOut }: Proposed,
  { day, shift, first, second }: Neighbours,
  side: Side,
): TimeWindow {
  if (side === 'in') {
    const end = second
      ? firstOf(proposedOut?.time, shift?.out_time, second.in_time, second.out_time, day?.out_time)
      : getLatestArrival(shift, proposedOut?.time, shift?.out_time, day?.out_time);
    return { minTime: NO_START, maxTime: settleEnd(end || NO_END, first), dayStart: '' };
  }
  const end = second ? firstOf(second.in_time, second.shift_start_time) : NO_END;
  return {
    minTime: getEarliestEnd(
      shift,
      proposedIn?.time,
      shift?.in_time,
      shift?.shift_start_time,
      day?.in_time,
    ),
    maxTime: settleEnd(end, first),
    dayStart: '',
  };
}

function getLaterWindow(
  { in: proposedIn, out: proposedOut }: Proposed,
  { shift, first, second }: Neighbours,
  side: Side,
): TimeWindow {
  const dayStart = first?.shift_start_time ?? '';
  if (side === 'in') {
    return {
      minTime: firstOf(
        first?.out_time,
        first?.in_time,
        first?.shift_end_time,
        first?.shift_start_time,
      ),
      maxTime: settleEnd(getLatestArrival(shift, shift?.out_time, proposedOut?.time), second),
      dayStart,
    };
  }
  return {
    minTime: getEarliestEnd(
      shift,
      proposedIn?.time,
      shift?.in_time,
      first?.out_time,
      first?.in_time,
      first?.shift_end_time,
    ),
    maxTime: NO_END,
    dayStart,
  };
}

export function isInWindow(
  { minTime, maxTime, dayStart }: TimeWindow,
  time: string,
  dayOffset: DayOffset = 0,
): boolean {
  const isLater = !isTimeInCurrentDayShift(dayStart || MIDNIGHT, time, '', true);
  const minute = convertTimeStringToMinutes(time) + (dayOffset || Number(isLater)) * MINUTES_IN_DAY;
  return minTime < minute && minute < maxTime;
}

export type ShiftTimes = Pick<
  EmployeeShift,
  'shift_start_time' | 'shift_end_time' | 'clocking_in_start_time' | 'clocking_in_end_time'
>;

/** The clock-in that belongs to a clock-out; `time` is empty if there is none. */
export type Arrival = { time: string; isOnEve: boolean };

/**
 * Whether a clock-in is on the day before its shift, which may begin at midnight. That is said by
 * the date of its punch, otherwise by its time.
 */
export function isArrivalOnEve(
  day: string,
  time: Text,
  punch: AttendanceLog | null | undefined,
  shift: ShiftTimes | null | undefined,
): boolean {
  if (!time) return false;
  return punch?.date && punch.punch_time === time
    ? readDay(punch.date).isBefore(day, 'day')
    : isOnEveOfShift(shift, convertTimeStringToMinutes(time));
}

export function getDayOffset(
  side: Side,
  arrival: Arrival,
  time: string,
  shift?: ShiftTimes | null,
): DayOffset {
  if (side === 'in' && isOnEveOfShift(shift, convertTimeStringToMinutes(time))) return -1;
  if (side === 'out' && arrival.isOnEve) return 0;
  return isOnNextDay(side, arrival.time, time, shift) ? 1 : 0;
}

export function isNightShift(shift: ShiftTimes | null | undefined): boolean {
  const [start, end] = [shift?.shift_start_time, shift?.shift_end_time];
  return !!start && !!end && convertTimeStringToMinutes(end) < convertTimeStringToMinutes(start);
}

/** In a night shift, times before its end are after midnight. */
const isAfterMidnight = (time: Text, shift: ShiftTimes | null | undefined): boolean =>
  !!time &&
  isNightShift(shift) &&
  convertTimeStringToMinutes(time) < convertTimeStringToMinutes(shift?.shift_end_time);

/**
 * A clock-in is on the next day if it is after midnight of a night shift. A clock-out is on the
 * next day if its clock-in is, or if it isn't later than the clock-in.
 */
export function isOnNextDay(
  side: Side,
  arrival: string,
  time: string,
  shift?: ShiftTimes | null,
): boolean {
  if (side === 'in') return isAfterMidnight(time, shift);
  if (!arrival) return false;
  return isAfterMidnight(arrival, shift) || !isTimeInCurrentDayShift(arrival, time, 'clockout');
}

/** Says which times are possible. */
export function getWindowMessage(t: Translate, { minTime, maxTime }: TimeWindow): string {
  const [start, end] = [minTime, maxTime].map((minute) => `[${TimeInMinutesToString(minute)}]`);
  const overlap = t('the_proposed_time_overlap_with_other_recordes_you_may_propose_any_time');
  if (minTime === NO_START) return `${overlap} ${t('before')} ${end}`;
  if (maxTime !== NO_END) return `${overlap} ${t('between')} ${start} - ${end}`;
  const after = t(
    'the_proposed_time_overlap_with_other_recordes_you_may_propose_any_time_after',
  ).trim();
  return `${after} ${start}`;
}

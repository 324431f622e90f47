/*
 * Derives the state of the working day from the first shift record and the present time. Three
 * shifts are picked first: the one around now, the next one and the one whose punches count. The
 * status follows from these and from the minutes already worked, and the break state is worked out
 * last because it depends on the status. A running shift's minutes are left out here, as
 * `getTimeTrackerCounter` adds them.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import {
  convertTimeStringToMinutes,
  getShiftDurationInMinutes as countMinutes,
  MINUTES_IN_DAY,
} from '@/utils/shiftTimes';
import { getNow } from '@/utils/timeOfDay';
import { getTimeShiftWindow } from './getTimeShiftWindow';
import {
  countFromStart,
  countTextFromStart,
  getShiftMinute,
  getShiftTimes,
  isWithin,
} from './shiftMinutes';
import type { CurrentShiftTimes, TimeTrackerState, TimeTrackerStatus } from './TimeTrackerState';

/** Also `true` when the time is at most so many whole minutes ahead. */
export const checkIsTimePassed = (time: Dayjs, minutes: number, now: Dayjs = getNow()): boolean =>
  time.diff(now, 'minute') <= minutes;

/** The device's clock may be so many minutes behind the service's. */
const CLOCK_TOLERANCE = 2;

/**
 * Minutes from the start of a shift to the punch out, for a shift without a punch in. A punch out
 * that lies outside the shift and nearer to its start was made before it, and counts as 0.
 */
function countToPunchOut(shift: EmployeeShift): number {
  const { start, end } = getShiftTimes(shift);
  const worked = countMinutes(start, convertTimeStringToMinutes(shift.out_time));
  // For a shift of 480 minutes, a count of 1410 gives 30 < 930, so the punch out came before the
  // start and yields 0. A count of 540 gives 900 < 60, which is false, so the 540 stand.
  const isBeforeStart = MINUTES_IN_DAY - worked < worked - countMinutes(start, end);
  return isBeforeStart ? 0 : worked;
}

/**
 * Without a punch out, time counts until the end of the shift, or until a break that was not ended.
 */
function getWorkedMinutes(shift: EmployeeShift): number {
  const { in_time, out_time, last_break_started_at } = shift;
  if (!in_time && !out_time) return 0;
  const taken = shift.actual_break_duration ?? 0;
  if (in_time && out_time) {
    const worked = countMinutes(
      convertTimeStringToMinutes(in_time),
      convertTimeStringToMinutes(out_time),
    );
    return worked - taken;
  }
  if (!in_time) return countToPunchOut(shift) - taken;
  const toEnd =
    countFromStart(shift, getShiftTimes(shift).end) - countTextFromStart(shift, in_time);
  // Punched in at 09:00, shift end 17:00, break open since 12:00, 15 minutes of earlier breaks:
  // the smaller of 480 and 180, less 15, gives 165.
  const toBreak = last_break_started_at
    ? countMinutes(
        convertTimeStringToMinutes(in_time),
        getShiftMinute(shift, dayjs(last_break_started_at)),
      )
    : toEnd;
  return Math.max(0, Math.min(toEnd, toBreak) - taken);
}

const isAround = (shift: EmployeeShift, now: Dayjs): boolean => {
  const { clockInStart, clockOutEnd } = getShiftTimes(shift);
  return isWithin(getShiftMinute(shift, now), clockInStart, clockOutEnd);
};

/**
 * The minute in which punching in opens still counts as ahead, so callers have to exclude the
 * current shift themselves.
 */
const isAhead = (shift: EmployeeShift, now: Dayjs): boolean =>
  getShiftMinute(shift, now) <= getShiftTimes(shift).clockInStart;

type Shifts = CurrentShiftTimes &
  Pick<TimeTrackerState, 'currentTimeShift' | 'nextShift' | 'currentStateShift'>;

function getCurrentTimes(shift: EmployeeShift | undefined): CurrentShiftTimes {
  const times = shift && getShiftTimes(shift);
  return {
    currentTimeShiftStart: times?.start ?? 0,
    currentTimeShiftEnd: times?.end ?? 0,
    currentTimeShiftClockInStart: times?.clockInStart ?? 0,
    currentTimeShiftClockInEnd: times?.clockInEnd ?? 0,
    currentTimeShiftClockOutStart: times?.clockOutStart ?? 0,
    currentTimeShiftClockOutEnd: times?.clockOutEnd ?? 0,
  };
}

function getStatus(shifts: Shifts, workedBefore: number, now: Dayjs): TimeTrackerStatus {
  const { currentTimeShift, nextShift, currentStateShift } = shifts;
  // Punches take precedence over the clock. A state shift without a punch out was chosen for its
  // punch in, so it is running.
  if (currentStateShift) {
    if (!currentStateShift.out_time) return 'running';
    return currentStateShift.in_time ? 'finished' : 'finished-missed-start';
  }
  // Without a state shift, the current shift has no punches. One with `open_shift_type` is then
  // always due for a punch in, and never gets 'missed-start'.
  if (currentTimeShift) {
    return getTimeShiftWindow(shifts, now) === 'punch_in' ? 'not-started' : 'missed-start';
  }
  if (nextShift) return 'idle';
  // No shift has a punch out here, so minutes can only come from an earlier shift that was punched
  // in but never out.
  return workedBefore === 0 ? 'finished-missed-start' : 'finished';
}

function getBreakState(
  shift: EmployeeShift | undefined,
  now: Dayjs,
): TimeTrackerState['breakState'] {
  if (shift?.last_break_started_at) {
    const start = dayjs(shift.last_break_started_at);
    // The difference is cut to whole minutes: a start 2 min 59 s ahead still counts as running,
    // one 3 min ahead does not.
    return checkIsTimePassed(start, CLOCK_TOLERANCE, now) ? 'running' : 'not-available';
  }
  // With 60 minutes scheduled, 45 taken leaves a break available; 60 taken does not. Without a
  // shift, 0 > 0 is false.
  const isLeft = (shift?.scheduled_break_duration ?? 0) > (shift?.actual_break_duration ?? 0);
  return isLeft ? 'available' : 'not-available';
}

/**
 * The state of the employee's working day. The last shift of the day with a punch decides its
 * status.
 */
export function getTimeTrackerState(
  restriction: Pick<PunchRestriction, 'shift_records'> | undefined,
  areBreaksEnabled: boolean,
  now: Dayjs = getNow(),
): TimeTrackerState {
  const inOrder = restriction?.shift_records[0]?.employee_shifts ?? [];
  // Copied first, because `reverse` works in place and would reorder the restriction's own array.
  // `inOrder` is still needed to find the next shift.
  const shifts = [...inOrder].reverse();
  if (shifts.length === 0) {
    return {
      ...getCurrentTimes(undefined),
      status: 'no-schedule',
      breakState: 'not-available',
      timeBiasInMinutes: 0,
    };
  }
  // Searching from the end lets the later shift win where two punching windows overlap.
  const currentTimeShift = shifts.find((shift) => isAround(shift, now));
  const nextShift = inOrder.find((shift) => shift !== currentTimeShift && isAhead(shift, now));
  // A punch in alone counts only for the current shift. An earlier shift that was never punched
  // out is passed over, so it can't keep the day 'running'.
  const currentStateShift = shifts.find(
    (shift) => shift.out_time || (shift.in_time && shift.id === currentTimeShift?.id),
  );
  // The state shift is counted only once it has a punch out; before that, the counter would add
  // its minutes a second time.
  const timeBiasInMinutes = shifts
    .filter((shift) => shift !== currentStateShift || shift.out_time)
    .reduce((total, shift) => total + getWorkedMinutes(shift), 0);
  const found = {
    ...getCurrentTimes(currentTimeShift),
    currentTimeShift,
    nextShift,
    currentStateShift,
  };
  const status = getStatus(found, timeBiasInMinutes, now);
  // While the status is 'running', the state shift has the current shift's id, so the current
  // shift's break fields are the right ones to read.
  const breakState =
    areBreaksEnabled && status === 'running'
      ? getBreakState(currentTimeShift, now)
      : 'not-available';
  return {
    ...found,
    date: restriction?.shift_records[0]?.date,
    timeBiasInMinutes,
    breakState,
    status: breakState === 'running' ? 'on-break' : status,
  };
}

/*
 * Picks the one line that tells an employee where the working day stands, and whether it is shown
 * as urgent. The status in the given state selects the branch: fixed texts for a day without
 * shifts or a break, otherwise countdowns built from the state's shifts and their window times.
 * The current minute is read in the time zone of the shift concerned. countDown serves shifts that
 * still wait for a punch, while describeRunning works in minutes from the shift's start, so its
 * results can drop below zero once the shift is over.
 */
import type { Dayjs } from 'dayjs';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { type Translate, t } from '@/i18n/i18n';
import { getDurationString } from '@/utils/durations';
import { getShiftDurationInMinutes as countMinutes } from '@/utils/shiftTimes';
import { getNow } from '@/utils/timeOfDay';
import { getTimeShiftWindow } from './getTimeShiftWindow';
import { countFromStart, countTextFromStart, getShiftMinute, getShiftTimes } from './shiftMinutes';
import type { TimeTrackerState } from './TimeTrackerState';

/** One line that describes the state of the working day. */
export type TrackerStatusDescription = { text: string; isDanger?: boolean };

const WINDOW_TEXTS = {
  punch_in: {
    ahead: 'label.shift_starts_in_time',
    ending: 'label.punch-in_window_ends_in_time',
  },
  punch_out: {
    ahead: 'label.shift_ends_in_time',
    ending: 'label.punch-out_window_ends_in_time',
  },
} as const;

/** A window that closes in less than so many minutes is shown as urgent. */
const LAST_CALL = 30;
/** With fewer minutes left, the text counts down to the end of the shift. */
const LAST_HOUR = 60;

export function getTimeTrackerStatusDescription(
  state: TimeTrackerState,
  translate: Translate = t,
  now: Dayjs = getNow(),
): TrackerStatusDescription {
  const { currentTimeShift, currentStateShift, nextShift } = state;
  const inTime = (minutes: number) => ({ time: getDurationString(minutes, translate) });

  /**
   * Counts down to the start or end of the shift and, once that has passed, to the end of the
   * window for punching.
   */
  function countDown(shift: EmployeeShift, window: 'punch_in' | 'punch_out') {
    // The aim is the start or end of the shift, and close is the last minute for that punch.
    const [aim, close] =
      window === 'punch_in'
        ? [state.currentTimeShiftStart, state.currentTimeShiftClockInEnd]
        : [state.currentTimeShiftEnd, state.currentTimeShiftClockOutEnd];
    const toClose = countMinutes(getShiftMinute(shift, now), close);
    // Subtracting keeps the sign, while counting straight from now to the aim would wrap to the
    // next day once the aim has passed. With a start at 09:00 and punch-in until 09:30, 08:00
    // gives 90 - 30 = 60 minutes to the start. 09:10 gives 20 - 30 = -10, so the 20 minutes left
    // in the window are shown instead.
    const toAim = toClose - countMinutes(aim, close);
    const texts = WINDOW_TEXTS[window];
    return toAim > 0
      ? { text: translate(texts.ahead, inTime(toAim)) }
      : { text: translate(texts.ending, inTime(toClose)), isDanger: toClose < LAST_CALL };
  }

  function describePunchIn(shift: EmployeeShift) {
    if (shift.open_shift_type?.toLowerCase() === 'open') {
      return { text: translate('label.punch_in_or_out_at_anytime') };
    }
    // An open shift may still be started after its punch-in window. The next limit is then the end
    // of the shift.
    const isWindowOver =
      !!shift.open_shift_type &&
      countFromStart(shift, getShiftMinute(shift, now)) >
        countFromStart(shift, state.currentTimeShiftClockInEnd);
    return countDown(shift, isWindowOver ? 'punch_out' : 'punch_in');
  }

  function describeRunning(shift: EmployeeShift) {
    // The device's clock may be behind the time of the recorded punch.
    const elapsed = Math.max(
      countFromStart(shift, getShiftMinute(shift, now)),
      countTextFromStart(shift, shift.in_time),
    );
    // Zero or negative once the end has passed. In a shift from 09:00 to 17:00, 16:15 leaves 480 -
    // 435 = 45 minutes.
    const left = countFromStart(shift, state.currentTimeShiftEnd) - elapsed;
    // An open shift never counts as due here, so after its end it gets the texts about an ended
    // shift or overtime below.
    const isPunchOutDue = !shift.open_shift_type && getTimeShiftWindow(state, now) === 'punch_out';
    if (left > 0) {
      return !isPunchOutDue && left >= LAST_HOUR
        ? { text: `${translate('label.working')}...` }
        : { text: translate('label.shift_ends_in_time', inTime(left)) };
    }
    if (isPunchOutDue) {
      const toClose = countFromStart(shift, state.currentTimeShiftClockOutEnd) - elapsed;
      return {
        text: translate('label.punch-out_window_ends_in_time', inTime(toClose)),
        isDanger: toClose < LAST_CALL,
      };
    }
    const text =
      -left > LAST_HOUR
        ? `${translate('label.working_overtime')}...`
        : translate('label.shift_ended_ago_time', inTime(left));
    return { text, isDanger: true };
  }

  const toNextShift = () =>
    nextShift
      ? inTime(countMinutes(getShiftMinute(nextShift, now), getShiftTimes(nextShift).start))
      : undefined;

  function describeFinished() {
    // After one shift is finished, the clock may already be in another. At 14:10, with a shift
    // from 14:00 to 18:00 not yet punched, the line is about that shift and not about the finished
    // one.
    if (currentTimeShift && currentTimeShift.id !== currentStateShift?.id) {
      const window = getTimeShiftWindow(state, now);
      if (window === 'punch_in') return describePunchIn(currentTimeShift);
      if (window === 'punch_out') return countDown(currentTimeShift, 'punch_out');
      const minute = getShiftMinute(currentTimeShift, now);
      const toEnd = countMinutes(minute, state.currentTimeShiftEnd);
      return { text: translate('label.shift_ends_in_time', inTime(toEnd)) };
    }
    // Stays undefined without a next shift, and the filter below then drops it together with the
    // separator.
    const next = nextShift && translate('label.next_shift_in_time', toNextShift());
    return { text: [translate('label.shift_ended'), next].filter(Boolean).join('. ') };
  }

  switch (state.status) {
    case 'no-schedule':
      return { text: translate('label.no_shift_scheduled') };
    case 'idle':
      return { text: translate('label.shift_starts_in_time', toNextShift()) };
    case 'on-break':
      return { text: translate('status.on_break') };
    default:
  }
  // These statuses need their shift. If it is absent, control runs on to describeFinished.
  if (state.status === 'running' && currentStateShift) return describeRunning(currentStateShift);
  if (state.status === 'not-started' && currentTimeShift) return describePunchIn(currentTimeShift);
  if (state.status === 'missed-start' && currentTimeShift) {
    return countDown(currentTimeShift, 'punch_out');
  }
  return describeFinished();
}

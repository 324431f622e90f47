/*
 * Runs the time tracker from shift records to what the screen shows, at fixed moments in Riyadh.
 * Nearly all tests go through read, which builds the state once and hands that state and the same
 * moment to the description, the counter and the window, so that a row checks that they agree. The
 * tables cover ordinary days, shifts past midnight, two shifts in a day, breaks, open shifts and
 * clocks that disagree. Since no real clock is involved in read, its results don't depend on when
 * the tests run.
 */
import dayjs from 'dayjs';
import { describe, expect, test } from 'vitest';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { getTimeShiftWindow } from './getTimeShiftWindow';
import { getTimeTrackerCounter } from './getTimeTrackerCounter';
import { getTimeTrackerState } from './getTimeTrackerState';
import { getTimeTrackerStatusDescription } from './getTimeTrackerStatusDescription';
import { getMinutesInTimezone } from './shiftMinutes';

/**
 * The only one of these shifts with windows for punching, which reach beyond its start and its
 * end. The shifts below fall back to their start and end times.
 */
const OFFICE = {
  shift_start_time: '09:00 AM',
  shift_end_time: '05:00 PM',
  clocking_in_start_time: '08:00 AM',
  clocking_in_end_time: '09:30 AM',
  clocking_out_start_time: '04:30 PM',
  clocking_out_end_time: '07:00 PM',
  scheduled_break_duration: 30,
};
/**
 * Passes midnight. Without windows, its punch-in window shrinks to the single minute 22:00.
 */
const NIGHT = { shift_start_time: '10:00 PM', shift_end_time: '06:00 AM' };
const EARLY = { shift_start_time: '06:00 AM', shift_end_time: '10:00 AM' };
const LATE = { shift_start_time: '02:00 PM', shift_end_time: '06:00 PM' };

/** Everything that the time tracker shows at a time of day in Riyadh. */
function read(
  time: string,
  shifts: Partial<EmployeeShift>[],
  areBreaksEnabled = true,
  date = '2026-03-10',
) {
  // Accepts times with or without seconds. The explicit offset keeps the moment the same on a
  // machine in any time zone.
  const now = dayjs(`2026-03-10T${time.length === 5 ? `${time}:00` : time}+03:00`);
  // Numbers the shifts from 1 in their order, unless a row brings its own id.
  const employee_shifts = shifts.map((shift, index) => ({ id: index + 1, ...shift }));
  const state = getTimeTrackerState(
    { shift_records: [{ date, employee_shifts }] },
    areBreaksEnabled,
    now,
  );
  // Passing undefined selects the default translation, so the rows contain the real texts.
  const { text, isDanger } = getTimeTrackerStatusDescription(state, undefined, now);
  const counter = getTimeTrackerCounter(state, now);
  return {
    ...counter,
    status: state.status,
    breakState: state.breakState,
    window: getTimeShiftWindow(state, now),
    line: isDanger ? `${text} !` : text,
  };
}

/**
 * Breaks are recorded as full timestamps with seconds, unlike punches, which are only times of
 * day.
 */
const breakAt = (time: string) => ({ last_break_started_at: `2026-03-10T${time}+03:00` });

test('work goes on counting while a device further west still shows the day before', () => {
  // The record is dated a day before the current date at the shift's location. From 08:51 to 09:00
  // are 9 minutes, plus one day of 1440, less the 30 of the break: 1419 minutes, or 23:39.
  const shift = { ...OFFICE, in_time: '08:51 AM', actual_break_duration: 30 };
  expect(read('09:00', [shift], true, '2026-03-09').workCounter).toBe('23:39');
});

describe('an ordinary day', () => {
  // Punched in five minutes early. Those minutes count too, so 12:00 shows 03:05.
  const isIn = { ...OFFICE, in_time: '08:55 AM' };
  // Each row holds the time, the shift, the status, the open window, the line and the time worked.
  // Limits are inclusive: at 09:30 the punch-in window is still open with 0 minutes left, which is
  // shown as 1 min, and at 09:31 the start is missed.
  test.each([
    ['07:00', OFFICE, 'idle', undefined, 'Shift starts in 2 hrs', '00:00'],
    ['08:00', OFFICE, 'not-started', 'punch_in', 'Shift starts in 1 hr', '00:00'],
    ['09:00', OFFICE, 'not-started', 'punch_in', 'Punch-in window ends in 30 mins', '00:00'],
    ['09:10', OFFICE, 'not-started', 'punch_in', 'Punch-in window ends in 20 mins !', '00:00'],
    ['09:30', OFFICE, 'not-started', 'punch_in', 'Punch-in window ends in 1 min !', '00:00'],
    ['09:31', OFFICE, 'missed-start', undefined, 'Shift ends in 7 hrs 29 mins', '00:00'],
    ['18:31', OFFICE, 'missed-start', 'punch_out', 'Punch-out window ends in 29 mins !', '00:00'],
    ['19:01', OFFICE, 'finished-missed-start', undefined, 'Shift ended', '00:00'],
    ['08:55', isIn, 'running', 'punch_in', 'Working...', '00:00'],
    ['12:00', isIn, 'running', undefined, 'Working...', '03:05'],
    ['16:15', isIn, 'running', undefined, 'Shift ends in 45 mins', '07:20'],
    ['16:30', isIn, 'running', 'punch_out', 'Shift ends in 30 mins', '07:35'],
    ['17:00', isIn, 'running', 'punch_out', 'Punch-out window ends in 2 hrs', '08:05'],
    ['18:45', isIn, 'running', 'punch_out', 'Punch-out window ends in 15 mins !', '09:50'],
    // Without a punch out, the shift counts until its end.
    ['19:01', isIn, 'finished', undefined, 'Shift ended', '08:05'],
    ['19:01', { ...isIn, ...breakAt('17:30:00') }, 'finished', undefined, 'Shift ended', '08:05'],
    ['17:30', { ...isIn, out_time: '05:05 PM' }, 'finished', 'punch_out', 'Shift ended', '08:10'],
  ])('at %s, the shift %j has the status %s', (time, shift, status, window, line, workCounter) => {
    expect(read(time, [shift])).toMatchObject({ status, line, workCounter });
    expect(read(time, [shift]).window).toBe(window);
  });
});

// Without a punch in, time counts from the start of the shift: 09:00 to 17:05 is 08:05. A punch
// out before the start gives zero and not a negative time.
test.each([
  ['05:05 PM', '08:05'],
  ['08:50 AM', '00:00'],
])('a shift without windows and with only a punch out at %s', (out_time, workCounter) => {
  const shift = { id: 1, shift_start_time: '09:00 AM', shift_end_time: '05:00 PM', out_time };
  expect(read('17:30', [shift])).toMatchObject({ workCounter });
});

// The second row has the clock one minute behind the punch, across midnight. In the last, the
// shift is finished and counts only until 17:00, before the punch at 17:10, so nothing was worked.
test.each([
  // The recorded punch may be ahead of the device's clock.
  ['09:04', { ...OFFICE, in_time: '09:05 AM' }, 'Working...', '00:00'],
  ['23:59', { ...NIGHT, shift_start_time: '11:30 PM', in_time: '12:00 AM' }, 'Working...', '00:00'],
  // A punch in after the end of the shift must not count as one of the day before.
  ['17:30', { ...OFFICE, in_time: '05:10 PM' }, 'Punch-out window ends in 1 hr 30 mins', '00:20'],
  ['19:30', { ...OFFICE, in_time: '05:10 PM' }, 'Shift ended', '00:00'],
])('a punch in after the current time or the shift, at %s', (time, shift, line, workCounter) => {
  expect(read(time, [shift])).toMatchObject({ line, workCounter });
});

// The rows at 23:59 and 00:00 show that the counter goes from 02:09 to 02:10 without a jump at
// midnight. A punch in at 12:30 AM belongs to the shift that began the evening before.
test.each([
  ['21:30', {}, 'idle', 'Shift starts in 30 mins', '00:00'],
  ['22:00', {}, 'not-started', 'Punch-in window ends in 1 min !', '00:00'],
  ['02:00', {}, 'missed-start', 'Shift ends in 4 hrs', '00:00'],
  ['23:59', { in_time: '09:50 PM' }, 'running', 'Working...', '02:09'],
  ['00:00', { in_time: '09:50 PM' }, 'running', 'Working...', '02:10'],
  ['05:30', { in_time: '12:30 AM' }, 'running', 'Shift ends in 30 mins', '05:00'],
  ['06:00', { in_time: '09:50 PM', out_time: '06:00 AM' }, 'finished', 'Shift ended', '08:10'],
])('a night shift at %s', (time, punches, status, line, workCounter) => {
  expect(read(time, [{ ...NIGHT, ...punches }])).toMatchObject({ status, line, workCounter });
});

// The counter adds up the shifts of the day. In the last row these are 4 hours less a break of 15
// minutes, plus 1 hour of the running shift: 04:45.
test.each([
  ['08:00', [{ ...EARLY, in_time: '06:00 AM' }, LATE], 'running', 'Working...', '02:00'],
  [
    '10:30',
    [{ ...EARLY, in_time: '06:00 AM', out_time: '10:00 AM' }, LATE],
    'finished',
    'Shift ended. Next shift in 3 hrs 30 mins',
    '04:00',
  ],
  [
    '14:10',
    [{ ...EARLY, in_time: '06:00 AM', out_time: '10:00 AM' }, LATE],
    'finished',
    'Shift ends in 3 hrs 50 mins',
    '04:00',
  ],
  [
    '15:00',
    [
      { ...EARLY, in_time: '06:00 AM', out_time: '10:00 AM', actual_break_duration: 15 },
      { ...LATE, in_time: '02:00 PM' },
    ],
    'running',
    'Working...',
    '04:45',
  ],
])('two shifts at %s', (time, shifts, status, line, workCounter) => {
  expect(read(time, shifts)).toMatchObject({ status, line, workCounter });
});

describe('breaks', () => {
  const isIn = { ...OFFICE, in_time: '09:00 AM' };
  test('time worked stops during a break, which counts down to its end and then up', () => {
    // The scheduled break lasts 30 minutes. At 12:01:10, 40 seconds are gone and 00:29:20 is left;
    // at 12:31:45, 31:15 are gone, which is 00:01:15 too long.
    const shift = { ...isIn, ...breakAt('12:00:30') };
    const at = (time: string) => {
      const { status, workCounter, breakSecondsCountdown, isBreakExceeded } = read(time, [shift]);
      return [status, workCounter, breakSecondsCountdown, isBreakExceeded];
    };
    expect(at('12:00:30')).toEqual(['on-break', '03:00', '00:30:00', false]);
    expect(at('12:01:10')).toEqual(['on-break', '03:00', '00:29:20', false]);
    expect(at('12:31:45')).toEqual(['on-break', '03:00', '00:01:15', true]);
  });

  // The current time is 12:00 in each row. A break that starts slightly in the future still counts
  // as running, because clocks may differ, but one that starts five minutes ahead doesn't.
  test.each([
    ['the scheduled break was not taken yet', {}, 'running', 'available'],
    ['the scheduled break is used up', { actual_break_duration: 30 }, 'running', 'not-available'],
    ['the break starts two minutes later', breakAt('12:02:59'), 'on-break', 'running'],
    ['the break starts five minutes later', breakAt('12:05:00'), 'running', 'not-available'],
  ])('%s', (_, changes, status, breakState) => {
    expect(read('12:00', [{ ...isIn, ...changes }])).toMatchObject({ status, breakState });
  });

  test('a break is ignored when the company has no breaks', () => {
    // The ten minutes since 11:50 stay in the time worked, which is therefore the full 03:00.
    const shift = { ...isIn, ...breakAt('11:50:00') };
    expect(read('12:00', [shift], false)).toMatchObject({
      status: 'running',
      breakState: 'not-available',
      workCounter: '03:00',
    });
  });
});

test.each([
  ['open', 'not-started', 'Punch in or out at any time'],
  ['Timeframe', 'not-started', 'Punch-in window ends in 1 min !'],
])('in an open shift (%s), punching is possible at any time', (open_shift_type, status, line) => {
  const shift = { ...OFFICE, open_shift_type };
  // 13:00 is long after the punch-in window of OFFICE, which ends at 09:30.
  expect(read('13:00', [shift])).toMatchObject({ status, window: 'punch_in' });
  expect(read('09:30', [shift])).toMatchObject({ line });
  // Once punched in, punching out is possible at once, although the punch-out window of OFFICE
  // starts at 16:30.
  expect(read('13:00', [{ ...shift, in_time: '09:00 AM' }]).window).toBe('punch_out');
});

// Before the end of the punch-in window the line is about the start, afterwards about the end of
// the shift. Counting on to the start would give a time on the next day.
test.each([
  ['08:30', OFFICE, 'Shift starts in 30 mins'],
  ['13:00', OFFICE, 'Shift ends in 4 hrs'],
  ['13:00', { shift_start_time: '07:00 AM', shift_end_time: '07:00 PM' }, 'Shift ends in 6 hrs'],
  ['02:00', NIGHT, 'Shift ends in 4 hrs'],
])(
  'an open shift without a punch at %s is not described as starting tomorrow',
  (time, shift, line) => {
    expect(read(time, [{ ...shift, open_shift_type: 'Timeframe' }])).toMatchObject({ line });
  },
);

test.each([
  ['without shifts', [{ employee_shifts: [] }]],
  ['without records', []],
])('a day %s has no schedule', (_, shift_records) => {
  // Called directly, because read wraps its shifts in a record and can't produce an empty list of
  // records.
  expect(getTimeTrackerState({ shift_records }, true).status).toBe('no-schedule');
});

// 09:30 in Riyadh is 06:30 UTC. A missing offset means Riyadh, while null means UTC, minute 390.
// With 19,800 seconds, or 5.5 hours, it is 12:00, minute 720.
test.each([
  [10_800, 570],
  [undefined, 570],
  [null, 390],
  [19_800, 720],
  [-18_000, 90],
])('with an offset of %s seconds, 09:30 in Riyadh is minute %i of the day', (offset, minute) => {
  expect(getMinutesInTimezone(offset, dayjs('2026-03-10T09:30:00+03:00'))).toBe(minute);
});

/*
 * Checks the limits and the day reckoning of punch corrections against times of five sample
 * shifts. Each row of the first table goes the way of a real correction: `getTimeWindow` works out
 * the limits, `getDayOffset` settles on which day the time falls, and `isInWindow` compares the
 * two. The other tests look at `isOnNextDay` alone and at the wording that `getWindowMessage`
 * picks for a window. The sample shifts are shared and never changed; rows spread them into new
 * objects to add punches.
 */
import { expect, test } from 'vitest';
import { EMPTY_CORRECTION, type Proposal, type Side } from './CorrectionValues';
import {
  getDayOffset,
  getTimeWindow,
  getWindowMessage,
  isInWindow,
  isOnNextDay,
} from './timeWindows';

/**
 * Ends later than it starts, so it isn't a night shift. Without a departure, its clock-in must be
 * before minute 1439.
 */
const office = { id: 1, shift_start_time: '09:00 AM', shift_end_time: '05:00 PM' };
/**
 * The end, minute 360, is before the start, minute 1320, which makes it a night shift. A clock-in
 * at 12:20 AM therefore counts as minute 20 + 1440 = 1460.
 */
const night = { id: 2, shift_start_time: '10:00 PM', shift_end_time: '06:00 AM' };
const morning = { id: 3, shift_start_time: '08:00 AM', shift_end_time: '12:00 PM' };
/**
 * Follows `morning` on the same day. Its start, minute 960, is the upper limit for the clock-out
 * of `morning`.
 */
const evening = { id: 4, shift_start_time: '04:00 PM', shift_end_time: '08:00 PM' };
/**
 * Clocking in opens on the evening before. With an offset of -1, 11:50 PM is minute 1430 - 1440 =
 * -10, so it comes before the start of the shift at minute 0.
 */
const midnight = {
  id: 5,
  shift_start_time: '12:00 AM',
  shift_end_time: '08:00 AM',
  clocking_in_start_time: '11:00 PM',
  clocking_in_end_time: '12:30 AM',
};
const came = { in_time: '09:00 AM' };
/**
 * The cast is enough here, as the windows read no more of a proposal than its time and, for a
 * clock-in, its `dayOffset`.
 */
const propose = (time: string) => ({ time }) as Proposal;

type Shift = typeof office & { in_time?: string; out_time?: string };

/** As on the screen, a clock-out before the clock-in is on the next day. */
const isPossible = (
  side: Side,
  shifts: Shift[],
  time: string,
  {
    shiftId = null,
    arrival = '',
    isOnEve = false,
    ...proposed
  }: { shiftId?: number | null; arrival?: string; isOnEve?: boolean; in?: Proposal } = {},
) =>
  isInWindow(
    getTimeWindow({ ...EMPTY_CORRECTION, shiftId, ...proposed }, { employee_shifts: shifts }, side),
    time,
    getDayOffset(
      side,
      { time: arrival, isOnEve },
      time,
      shifts.find(({ id }) => id === (shiftId ?? shifts[0]?.id)),
    ),
  );

// Columns: the expected answer, the corrected side, the day's shifts, the time to try and what
// differs from an empty correction. Both limits are exclusive: with a departure at 05:00 PM,
// minute 1019 passes and 1020 doesn't. After an arrival at 12:30 AM in the night shift, the lower
// limit is 30 + 1440 = 1470, so 12:10 AM, minute 1450, is too early.
test.each<[boolean, Side, Shift[], string, Parameters<typeof isPossible>[3]]>([
  [true, 'in', [office], '11:58 PM', {}],
  [true, 'in', [{ ...office, out_time: '05:00 PM' }], '04:59 PM', {}],
  [false, 'in', [{ ...office, out_time: '05:00 PM' }], '05:00 PM', {}],
  // The clock-out is 24 hours after the clock-in.
  [true, 'out', [{ ...office, ...came }], '09:00 AM', { arrival: '09:00 AM' }],
  [true, 'out', [{ ...office, ...came }], '05:10 PM', { arrival: '09:00 AM' }],
  [true, 'out', [{ ...night, in_time: '10:02 PM' }], '06:05 AM', { arrival: '10:02 PM' }],
  [true, 'in', [{ ...night, out_time: '06:05 AM' }], '10:02 PM', {}],
  [true, 'out', [{ ...night, in_time: '12:30 AM' }], '06:00 AM', { arrival: '12:30 AM' }],
  [false, 'out', [{ ...night, in_time: '12:30 AM' }], '12:10 AM', { arrival: '12:30 AM' }],
  [true, 'in', [night], '12:20 AM', {}],
  [true, 'in', [morning, night], '12:20 AM', { shiftId: 2 }],
  // An arrival after midnight can be corrected to a time before or after midnight.
  [true, 'in', [{ ...night, in_time: '12:30 AM', out_time: '06:05 AM' }], '10:02 PM', {}],
  [true, 'in', [{ ...night, in_time: '12:30 AM', out_time: '06:05 AM' }], '12:10 AM', {}],
  [
    false,
    'out',
    [morning, night],
    '12:10 AM',
    { shiftId: 2, arrival: '12:30 AM', in: propose('12:30 AM') },
  ],
  // The first of two shifts ends before the second begins.
  [true, 'out', [morning, evening], '03:30 PM', { arrival: '08:00 AM' }],
  [false, 'out', [morning, evening], '04:30 PM', { arrival: '08:00 AM' }],
  [false, 'in', [morning, evening], '11:00 AM', { shiftId: 4 }],
  [true, 'in', [morning, evening], '04:05 PM', { shiftId: 4 }],
  [true, 'out', [morning, evening], '01:00 AM', { shiftId: 4, arrival: '04:00 PM' }],
  // For a shift from midnight, people may come on the evening before.
  [true, 'in', [{ ...midnight, out_time: '08:05 AM' }], '11:50 PM', {}],
  [
    true,
    'out',
    [{ ...midnight, in_time: '11:50 PM' }],
    '08:05 AM',
    { arrival: '11:50 PM', isOnEve: true },
  ],
  [
    true,
    'out',
    [midnight],
    '08:05 AM',
    { arrival: '11:50 PM', isOnEve: true, in: { ...propose('11:50 PM'), dayOffset: -1 } },
  ],
  [false, 'in', [{ ...office, out_time: '05:00 PM' }], '09:05 PM', {}],
])('%s: a clock-%s in %o can be %s (%o)', (possible, side, shifts, time, more) => {
  // Rows without a `shiftId` take the day offset from the first shift.
  expect(isPossible(side, shifts, time, more)).toBe(possible);
});

// A clock-in needs no arrival, so that column is empty. In the third row, 06:00 AM is later than
// 12:30 AM and still on the next day, because the arrival itself is after midnight.
test.each<[Side, string, string, boolean]>([
  ['in', '', '10:10 PM', false],
  ['in', '', '12:30 AM', true],
  ['out', '12:30 AM', '06:00 AM', true],
  ['out', '10:02 PM', '11:30 PM', false],
])(
  'a clock-%s of a night shift (here: %s) at %s is on the day after: %s',
  (side, arrival, time, is) => {
    expect(isOnNextDay(side, arrival, time, night)).toBe(is);
  },
);

test('the message names only the limits that the window has', () => {
  // The translator returns the key itself, and the pattern shortens it up to its last "time". Thus
  // the ending `_after` stays visible and shows which of the two keys was used.
  const say = (...[side, shifts, changes]: [Side, Shift[], object?]) =>
    getWindowMessage(
      (key) => key,
      getTimeWindow({ ...EMPTY_CORRECTION, ...changes }, { employee_shifts: shifts }, side),
    ).replace(/the_proposed\w+time/, '…');
  expect(say('in', [office])).toBe('… before [11:59 PM]');
  // The proposed arrival gives the lower limit, and the start of the second shift the upper one.
  expect(say('out', [morning, evening], { in: propose('08:10 AM') })).toBe(
    '… between [8:10 AM] - [4:00 PM]',
  );
  // Without an arrival in the second shift, the lower limit falls back to the planned end of the
  // first.
  expect(say('out', [morning, evening], { shiftId: 4 })).toBe('…_after [12:00 PM]');
});

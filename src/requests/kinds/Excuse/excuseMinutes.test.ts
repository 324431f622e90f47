/*
 * Checks the arithmetic of excuse minutes with tables of inputs and expected results: caps, hours
 * turned into minutes, absences past midnight and estimated times. The later tables share three
 * shifts, one of them with a tolerance for late arrival and one that runs over midnight.
 */
import { expect, test } from 'vitest';
import {
  capExcuseMinutes,
  getEstimatedMinutes,
  hoursLimitToMinutes,
  isEstimatePossible,
  middleOfDayMinutes,
  shouldShowDailyCapHelper,
} from './excuseMinutes';

// A limit of 0 is a real limit and leaves nothing, while undefined means none.
test.each([
  [90, undefined, 30, 30],
  [90, 20, 30, 20],
  [10, undefined, undefined, 10],
  [90, 0, undefined, 0],
])('of %s minutes, limits of %s and %s leave %s', (requested, monthly, daily, left) => {
  expect(capExcuseMinutes(requested, monthly, daily)).toBe(left);
});

// 1.999 hours are 119.94 minutes and are rounded down to 119. Null and undefined pass through, so
// that "no limit" isn't turned into 0.
test.each([
  [1.999, 119],
  [2.05, 123],
  [0, 0],
  [null, null],
  [undefined, undefined],
])('%s hours are %s minutes: never more than is left, nor one less', (hours, minutes) => {
  expect(hoursLimitToMinutes(hours)).toBe(minutes);
});

// On a tie between the limits the daily one counts, but a daily limit equal to the request
// shortens nothing.
test.each([
  [90, undefined, 30, true],
  [90, 30, 30, true],
  [90, 20, 30, false],
  [30, undefined, 30, false],
  [90, 30, undefined, false],
  [90, null, 30, true],
  [90, 30, null, false],
])(
  'the daily limit shortens %s minutes, with %s left in the month and %s on the day: %s',
  (...minutes) => {
    const [requestedMinutes, monthlyRemainingMinutes, dailyRemainingMinutes, isCut] = minutes;
    expect(
      shouldShowDailyCapHelper({
        requestedMinutes,
        monthlyRemainingMinutes,
        dailyRemainingMinutes,
      }),
    ).toBe(isCut);
  },
);

// From minute 1380 to minute 60 of the next day is 120. A blank time counts as missing and gives
// 0.
test('an absence may pass midnight', () => {
  expect(middleOfDayMinutes('11:00 PM', '01:00 AM')).toBe(120);
  expect(middleOfDayMinutes(' ', '01:00 AM')).toBe(0);
});

const day = { id: 1, shift_start_time: '09:00 AM', shift_end_time: '05:00 PM' };
/**
 * An arrival is on time until 09:25 AM, 15 and 10 minutes after the start, hence 35 minutes for
 * 10:00 AM.
 */
const flexible = { ...day, flexible_duration: 15, allowed_delay: 10 };
const night = { id: 2, shift_start_time: '10:00 PM', shift_end_time: '06:00 AM' };

// Undefined marks a time the shift doesn't allow, such as a departure before the night shift
// starts.
test.each([
  ['arrival', flexible, '09:20 AM', undefined],
  ['arrival', flexible, '10:00 AM', 35],
  ['arrival', day, '05:10 PM', undefined],
  ['departure', night, '02:00 AM', 240],
  ['departure', night, '09:00 PM', undefined],
] as const)('%s in %o at %s is %s minutes', (type, shift, time, minutes) => {
  const isLate = type === 'arrival';
  expect(isEstimatePossible(shift, time, isLate)).toBe(minutes !== undefined);
  // Minutes are compared only for allowed times.
  if (minutes !== undefined) expect(getEstimatedMinutes(shift, time, isLate)).toBe(minutes);
});

// Each time lies 20 minutes before its shift, the last one on the previous day, and counts as the
// start of the shift: 480 minutes missed on leaving, 0 on arriving.
test.each([
  [day, '08:40 AM'],
  [night, '09:40 PM'],
  [{ ...day, shift_start_time: '12:00 AM', shift_end_time: '08:00 AM' }, '11:40 PM'],
])(
  'who came early is not late, and who leaves at once misses the shift, not more',
  (shift, time) => {
    expect(getEstimatedMinutes(shift, time, false)).toBe(480);
    expect(getEstimatedMinutes(shift, time, true)).toBe(0);
  },
);

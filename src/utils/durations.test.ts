/*
 * Checks the duration formats side by side, since they differ in rounding, sign, spacing and what
 * they return for zero or for input that is no number.
 */
import { expect, test } from 'vitest';
import {
  convertDifferenceMinutes,
  convertMinutes,
  diffStringHoursMins,
  durationByMinutes,
  formatDecimalHoursToHoursMinutes,
  getDurationString,
  getTimeString,
  minutes_to_hhmm,
} from './durations';

// 0.4 is raised to the minimum of one minute. 90.25 minutes round to 903 tenths: 600 make the
// hour, and 303 remain as 30.3 minutes.
test.each([
  [90, '1 hr 30 mins'],
  [61, '1 hr 1 min'],
  [120, '2 hrs'],
  [0.4, '1 min'],
  [-30, '30 mins'],
  [90.25, '1 hr 30.3 mins'],
  [119.97, '2 hrs'],
  [Number.NaN, ''],
])('%d minutes last %s', (minutes, text) => {
  expect(getDurationString(minutes)).toBe(text);
});

// Rounding comes before splitting, so 59.6 minutes become 60 and carry into the hour. Hours are
// not cut at a day: 6000 minutes show 100.
test.each([
  [-75, 'minutes', '-01:15'],
  [6000, 'minutes', '100:00'],
  [59.6, 'minutes', '01:00'],
  [3725, 'seconds', '01:02:05'],
  [3599.7, 'seconds', '01:00:00'],
  [-59, 'seconds', '-00:00:59'],
] as const)('the counter of %d %s shows %s', (value, unit, text) => {
  expect(getTimeString(value, unit)).toBe(text);
});

test.each([
  [75, '01:15'],
  [-75, '-01:15'],
  ['1500', '25:00'],
  [undefined, 0],
  ['late', 0],
])('%s minutes written for the service: %s', (minutes, text) => {
  expect(durationByMinutes(minutes)).toBe(text);
});

test('each format of a duration has its own words and spaces', () => {
  // `map` also passes the index, which these functions ignore; `getDurationString` would take it
  // for its `translate` parameter.
  expect([90, 125, 1, 0].map(diffStringHoursMins)).toEqual([
    '1 Hour 30 Mins',
    '2 Hours 5 Mins',
    '1 Min',
    '',
  ]);
  expect([90, 120, 45, 0].map(minutes_to_hhmm)).toEqual([
    '1 hr 30 mins',
    '2 hrs ',
    ' 45 mins',
    ' ',
  ]);
  // 1.999 hours are 119.94 minutes, rounded to 120, hence "2h". Negative hours are raised to zero.
  expect([1.5, 0.25, 1.999, -0.5, 'x', null].map(formatDecimalHoursToHoursMinutes)).toEqual([
    '1h 30 m',
    '15 m',
    '2h',
    '0h',
    '-',
    '-',
  ]);
});

// Whole days are dropped: 1500.5 minutes are 25 hours, of which 1 remains, and 1440 leave nothing.
test.each([
  [0, '00:00', ''],
  [1, '00:01', '+1 min'],
  [59, '00:59', '+59 mins'],
  [65, '01:05', '+ 1:5'],
  [-90, '01:30', '+ 1:30'],
  [1440, '00:00', ''],
  [1500.5, '01:00', '+ 1:0'],
  [Number.NaN, '00:00', ''],
])('%d minutes on the attendance card: %s and %s', (minutes, length, difference) => {
  expect(convertMinutes(minutes)).toBe(length);
  expect(convertDifferenceMinutes(minutes)).toBe(difference);
});

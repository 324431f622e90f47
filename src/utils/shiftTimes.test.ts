/*
 * Checks the arithmetic on times of day, above all for shifts that pass midnight. Most inputs are
 * written as clock texts and converted first, so the rows for the conversion itself vouch for the
 * others.
 */
import { expect, test } from 'vitest';
import {
  checkIsOnNextDay,
  convertTimeStringToMinutes,
  getHalfDaySplitPointMinutes,
  getShiftElapsedMinutes,
  isExcuseEstimateTimeValid,
  isTimeInCurrentDayShift,
  isTimeWithinShiftBounds,
  TimeInMinutesToString,
} from './shiftTimes';

const at = convertTimeStringToMinutes;

// A text without a marker counts as PM, so "10:00" is 22 * 60 = 1320.
test.each([
  ['12:00 AM', 0],
  ['12:30 PM', 750],
  ['08:30 AM', 510],
  ['11:59 PM', 1439],
  ['10:00', 1320],
  ['', 0],
])('%s is minute %d', (text, minute) => {
  expect(at(text)).toBe(minute);
});

// Minutes beyond a day wrap around: 1500 - 1440 = 60 is 1:00 AM.
test.each([
  [0, '12:00 AM'],
  [485, '8:05 AM'],
  [720, '12:00 PM'],
  [779, '12:59 PM'],
  [1500, '1:00 AM'],
])('minute %d is shown as %s', (minute, text) => {
  expect(TimeInMinutesToString(minute)).toBe(text);
});

test('a night shift counts on after midnight', () => {
  const start = at('10:00 PM');
  const end = at('06:00 AM');
  const isWithin = (text: string) => isTimeWithinShiftBounds(at(text), start, end, true);
  expect(getShiftElapsedMinutes(at('10:30 PM'), at('01:00 AM'), start, true)).toBe(150);
  // The shift runs from 1320 to 360 + 1440 = 1800. 7:00 AM becomes 1860, too late; 9:00 PM lies
  // before the start, so it counts as the next evening, 2700.
  expect(['05:00 AM', '06:00 AM', '07:00 AM', '09:00 PM'].map(isWithin)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

// The odd minute is rounded down: 540 + 481 / 2 = 780.5 gives 1:00 PM. Equal start and end make a
// shift of no length.
test.each([
  ['09:00 AM', '05:00 PM', '01:00 PM'],
  ['09:00 AM', '05:01 PM', '01:00 PM'],
  ['10:00 PM', '06:00 AM', '02:00 AM'],
  ['08:00 AM', '08:00 AM', '08:00 AM'],
])('a shift from %s to %s is halved at %s', (start, end, middle) => {
  expect(getHalfDaySplitPointMinutes(at(start), at(end))).toBe(at(middle));
});

// The minimum is 565, or 9:25 AM, in a shift from 540 to 1020. Without a minimum, the bounds of
// the shift still apply.
test('a late arrival is excused only from the end of the grace period', () => {
  const isValid = (text: string, hasMinimum: boolean) =>
    isExcuseEstimateTimeValid(at(text), 540, 1020, false, hasMinimum, 540 + 15 + 10);
  expect([isValid('09:20 AM', true), isValid('09:30 AM', true)]).toEqual([false, true]);
  expect([isValid('09:00 AM', false), isValid('05:01 PM', false)]).toEqual([true, false]);
});

// A clock-in counts as the same day whatever its time, and so does a missing time. An empty start
// is not missing but minute 0.
test.each([
  ['10:00 PM', '01:00 AM', 'clockin', true],
  ['10:00 PM', '01:00 AM', 'clockout', false],
  ['08:00 AM', '08:00 AM', 'clockout', false],
  ['08:00 AM', '11:59 PM', 'clockout', true],
  ['08:00 AM', undefined, 'clockout', true],
  ['', '12:30 AM', 'clockout', true],
])('starting at %s, a time of %s (%s) is on the same day: %s', (start, time, type, isSame) => {
  expect(isTimeInCurrentDayShift(start, time, type)).toBe(isSame);
});

// "0" stands for a missing time, so nothing passes midnight.
test.each([
  ['10:00 PM', '06:00 AM', true],
  ['08:00 AM', '05:00 PM', false],
  ['0', '06:00 AM', false],
])('from %s to %s passes midnight: %s', (start, end, passes) => {
  expect(checkIsOnNextDay(start, end)).toBe(passes);
});

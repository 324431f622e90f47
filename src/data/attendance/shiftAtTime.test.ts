/*
 * Checks whether a shift holds a minute of the day, and which of two shifts a time belongs to.
 * Minutes count from midnight, so 23 * 60 + 30 is 11:30 PM.
 */
import { expect, test } from 'vitest';
import { isEmployeeShiftActiveAtMinute, isOnFirstShiftAtTime } from './shiftAtTime';

/**
 * Ends on the next morning, so its range wraps past midnight.
 */
const NIGHT = { shift_start_time: '10:00 PM', shift_end_time: '06:00 AM' };

test.each([
  [NIGHT, 23 * 60 + 30, true],
  [NIGHT, 0, true],
  [NIGHT, 6 * 60, true],
  [NIGHT, 7 * 60, false],
  [{ shift_start_time: '10:00 PM' }, 23 * 60, false],
  [{ clocking_out_start_time: '05:00 PM', clocking_out_end_time: '07:00 PM' }, 17 * 60, true],
])('%o at minute %i: %s', (shift, minute, isActive) => {
  expect(isEmployeeShiftActiveAtMinute(shift, minute)).toBe(isActive);
});

const EARLY = { shift_start_time: '06:00 AM', shift_end_time: '10:00 AM' };
/**
 * Its window for punching in opens at 09:30 AM, before the early shift ends. At 09:45 AM both
 * match and the first wins; at 11:00 AM only this one does.
 */
const LATE = {
  shift_start_time: '02:00 PM',
  shift_end_time: '06:00 PM',
  clocking_in_start_time: '09:30 AM',
  clocking_in_end_time: '02:30 PM',
};

test.each([
  [[EARLY, LATE], '11:00 AM', false],
  [[EARLY, LATE], '09:45 AM', true],
  [[EARLY, LATE], '11:00 PM', true],
  [[LATE], '11:00 PM', true],
  [undefined, '11:00 AM', true],
])('first shift of %o at %s: %s', (shifts, time, isFirst) => {
  expect(isOnFirstShiftAtTime(shifts, time)).toBe(isFirst);
});

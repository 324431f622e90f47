/*
 * Checks the elapsed share of a shift, including its limits and unreadable times.
 */
import { expect, test } from 'vitest';
import { getElapsedShare } from './peakHours';

// At 10:00, 120 of 480 minutes give 0.25. With equal times, 510 / 0 is infinite and capped at 1,
// while 0 / 0 is NaN and becomes 0.
test.each([
  ['08:00 AM', '04:00 PM', '10:00', 0.25],
  ['08:00', '17:30', '17:30', 1],
  ['09:00 AM', '05:00 PM', '08:30', 0],
  ['12:00 AM', '12:00 AM', '08:30', 1],
  ['12:00 AM', '12:00 AM', '00:00', 0],
  ['', '05:00 PM', '08:30', 0],
])('the elapsed share of a shift from %s to %s at %s', (start, end, time, share) => {
  expect(getElapsedShare(start, end, new Date(`2026-03-10T${time}`))).toBe(share);
});

/*
 * Checks when the first date of a range carries its own year.
 */
import { expect, test } from 'vitest';
import { getHomeLeaveItemFormattedDateString } from './dateRanges';

// The year of "soon" is NaN, which equals no year, so the valid date beside it is written in full.
test.each([
  ['2025-03-05', '2025-03-09', '5 Mar - 9 Mar, 2025'],
  ['2025-12-30', '2026-01-02', '30 Dec, 2025 - 2 Jan, 2026'],
  ['2025-03-05', '2025-03-05', '5 Mar, 2025'],
  ['soon', '2025-03-09', 'soon - 9 Mar, 2025'],
  ['2025-03-05', 'open', '5 Mar, 2025 - open'],
])('from %s to %s: %s', (from, to, text) => {
  expect(getHomeLeaveItemFormattedDateString(from, to)).toBe(text);
});

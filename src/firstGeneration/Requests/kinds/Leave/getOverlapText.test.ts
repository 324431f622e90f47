/*
 * Checks the written overlap for one day, one month, two months, equal months of different years,
 * and a missing end, which gives no text.
 */
import { expect, test } from 'vitest';
import { getOverlapText } from './getOverlapText';

test.each([
  ['2026-03-09', '2026-03-09', '09 Mar, 2026'],
  ['2026-03-09', '2026-03-12', '09-12 Mar, 2026'],
  ['2026-03-30', '2026-04-02', '30 Mar-02 Apr, 2026'],
  ['2025-03-09', '2026-03-12', '09 Mar-12 Mar, 2026'],
  ['2026-03-09', null, ''],
])('an overlap from %s to %s is shown as "%s"', (overlap_from, overlap_to, text) => {
  expect(getOverlapText({ overlap_from, overlap_to })).toBe(text);
});

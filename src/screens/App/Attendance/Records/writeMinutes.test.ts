/*
 * Checks the rounding, the minimum of one minute and the empty results, with non-breaking spaces
 * made plain before comparing.
 */
import { expect, test } from 'vitest';
import { writeMinutes } from './writeMinutes';

test.each([
  [187.5, '3 hrs 8 mins'],
  [70 * 1.1, '1 hr 17 mins'],
  [0.4, '1 min'],
  [0, ''],
  [null, ''],
])('%s minutes are written as "%s"', (minutes, text) => {
  expect(writeMinutes(minutes).replaceAll('\u00a0', ' ')).toBe(text);
});

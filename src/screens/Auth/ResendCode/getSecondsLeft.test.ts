/*
 * Checks the countdown at its edges: parts of a second are dropped, and a negative elapsed time
 * counts as none.
 */
import { expect, test } from 'vitest';
import { getSecondsLeft } from './getSecondsLeft';

test.each([
  ['right after the code was sent', 0, 60],
  ['after 25 seconds on another screen', 25_400, 35],
  ['in the last second of the pause', 59_900, 1],
  ['after the pause', 90_000, 0],
  ['after the clock was set back', -5000, 60],
])('%s', (_, elapsed, left) => {
  expect(getSecondsLeft(1_000_000, 1_000_000 + elapsed)).toBe(left);
});

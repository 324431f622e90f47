import { expect, test } from 'vitest';
import { getSecondsLeft } from './getSecondsLeft';

test.each([
  ['at once', 0, 60],
  ['back after 25 seconds elsewhere', 25_400, 35],
  ['in its last second', 59_900, 1],
  ['long over', 90_000, 0],
  ['with a clock that was set back', -5000, 60],
])('%s', (_, elapsed, left) => {
  expect(getSecondsLeft(1_000_000, 1_000_000 + elapsed)).toBe(left);
});

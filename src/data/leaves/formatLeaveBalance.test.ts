/*
 * Checks that balances are rounded to two decimals and that undefined, NaN and negative zero
 * become "0".
 */
import { expect, test } from 'vitest';
import { formatLeaveBalance } from './formatLeaveBalance';

test.each([
  [undefined, '0'],
  [Number.NaN, '0'],
  [-0, '0'],
  [12, '12'],
  [12.5, '12.5'],
  [12.456, '12.46'],
  [2.999, '3'],
  [0.125, '0.13'],
  [-1.25, '-1.25'],
])('a balance of %s days is shown as %s', (days, text) => {
  expect(formatLeaveBalance(days)).toBe(text);
});

/*
 * Checks the steps of the fee: 1000 costs 46, 1000.01 already 92, and no amount nothing.
 */
import { expect, test } from 'vitest';
import { getWageServiceFee } from './getWageServiceFee';

test.each([
  [1, 46],
  [1000, 46],
  [1000.01, 92],
  ['1500.5', 92],
  [5000, 230],
  [0, 0],
  ['', 0],
  [undefined, 0],
])('an early payment of %j costs %f', (amount, fee) => {
  expect(getWageServiceFee(amount)).toBe(fee);
});

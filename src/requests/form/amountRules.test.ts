/*
 * Checks how typed amounts get their decimals and how stored ones are read.
 */
import { expect, test } from 'vitest';
import { completeAmount, readStoredAmount } from './amountRules';

test.each([
  ['1000', 2, '1000.00'],
  ['12.345', 2, '12.35'],
  ['7x', 3, '7.000'],
  ['x', 2, ''],
  ['1,5', 2, '1,5'],
])('%s is completed', (text, places, completed) => {
  expect(completeAmount(text, places)).toBe(completed);
});

// `Number('1,500')` is NaN, so that text is kept as it is.
test.each([
  ['1500.0', 1500],
  ['86.500', 86.5],
  [1500, 1500],
  ['1,500', '1,500'],
  [null, ''],
])('the stored amount %j is read as %j', (stored, amount) => {
  expect(readStoredAmount(stored)).toBe(amount);
});

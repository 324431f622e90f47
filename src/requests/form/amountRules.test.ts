import { expect, test } from 'vitest';
import { completeAmount } from './amountRules';

test.each([
  ['1000', 2, '1000.00'],
  ['12.345', 2, '12.35'],
  ['7x', 3, '7.000'],
  ['x', 2, ''],
  ['1,5', 2, '1,5'],
])('%s is completed', (text, places, completed) => {
  expect(completeAmount(text, places)).toBe(completed);
});

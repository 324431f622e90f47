/*
 * Checks which commas of a typed amount are dropped as thousands separators and which stay.
 */
import { expect, test } from 'vitest';
import { readAmount } from './digits';

// "0,500" stays because the pattern needs a first digit from 1 to 9; in "1.234,567" the match ends
// at the point, before the comma.
test.each([
  ['thousands', '1,234,567.50', '1234567.50'],
  ['thousands of an Arabic keyboard', '١٬٢٣٤٫٥', '1234.5'],
  ['an amount copied from an Arabic page', '\u200f1\u00a0000\n', '1000'],
  ['a comma that may be a point', '1,5', '1,5'],
  ['a comma that must be a point', '0,500', '0,500'],
  ['a comma behind a point', '1.234,567', '1.234,567'],
  ['a number that is being typed on', '1,2345', '1,2345'],
])('%s', (_, typed, amount) => {
  expect(readAmount(typed)).toBe(amount);
});

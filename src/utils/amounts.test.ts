/*
 * Covers formatting, validation and the message for invalid amounts. Numbers are rounded and
 * grouped, while a text that is not empty passes through untouched.
 */
import { expect, test } from 'vitest';
import { formatAmount, getDecimalPlacesValidationMessage, validateAmountString } from './amounts';

// Halves round away from zero: 1234.5 without decimals gives 1,235, and -0.125 gives -0.13.
test.each([
  [1234.5, 2, '1,234.50'],
  [1234.5, 0, '1,235'],
  [5000, 3, '5,000.000'],
  [-0.125, 2, '-0.13'],
  ['1500', 2, '1500'],
  ['', 2, '0.00'],
  [null, 2, '0.00'],
  [Number.NaN, 3, '0.000'],
])('%s with %d decimals reads %s', (value, decimalPlaces, text) => {
  expect(formatAmount(value, decimalPlaces)).toBe(text);
});

test.each([
  [
    2,
    ['10', '10.5', '10.55', '01.5'],
    ['0', '0.00', '10.555', '10.', '.5', '-5', '1,000', ' 10', ''],
  ],
  [3, ['10.555'], ['10.5555', '١٠']],
  [0, ['10'], ['10.5']],
])('a currency with %d decimals', (decimalPlaces, right, wrong) => {
  const isValid = (text: string) => validateAmountString(text, decimalPlaces);
  // Comparing the filtered lists shows which text was misjudged, where a plain boolean would not.
  expect([right.filter(isValid), wrong.filter(isValid)]).toEqual([right, []]);
});

test('the message names the decimals of the currency', () => {
  expect(getDecimalPlacesValidationMessage(3)).toBe(
    'Enter a valid number with up to 3 decimal places',
  );
});

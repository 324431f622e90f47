/*
 * Checks how ISO texts become instants and how whole years are counted between two of them. Local
 * texts depend on the zone, so midnight on 29 February in Riyadh is expected as 21:00 UTC on the
 * 28th, while texts with a zone give the same instant anywhere.
 */
import { expect, test } from 'vitest';
import { customParseISO, differenceInYears } from './isoDates';

// The tests run in Riyadh: three hours ahead of UTC all year.
test.each([
  ['2024-02-30', 'invalid'],
  ['2023-02-29', 'invalid'],
  ['2024-02-29', '2024-02-28T21:00:00.000Z'],
  ['2024-060', '2024-02-28T21:00:00.000Z'],
  ['2023-366', 'invalid'],
  ['2024-W01-1', '2023-12-31T21:00:00.000Z'],
  ['2020-W53-7', '2021-01-02T21:00:00.000Z'],
  ['2024-13', 'invalid'],
  ['20', '1999-12-31T21:00:00.000Z'],
  ['2024-05-01T10:00:00Z', '2024-05-01T10:00:00.000Z'],
  ['2024-05-01T13:00:00+03:00', '2024-05-01T10:00:00.000Z'],
  ['2024-05-01T10:00:00-0330', '2024-05-01T13:30:00.000Z'],
  ['2024-05-01T10:00+03:75', 'invalid'],
  ['2024-05-01 13:00', '2024-05-01T10:00:00.000Z'],
  ['2024-05-01T13.5', '2024-05-01T10:30:00.000Z'],
  ['10:00', 'invalid'],
  ['2024-05-01T24:00', '2024-05-01T21:00:00.000Z'],
  ['2024-05-01T24:01', 'invalid'],
  ['2024-05-01T10:00 now', 'invalid'],
  ['', 'invalid'],
  [undefined, 'invalid'],
])('%s is read as %s', (text, instant) => {
  const date = customParseISO(text);
  // An invalid date would throw in `toISOString`, so it is turned into a word first.
  expect(date.isValid() ? date.toISOString() : 'invalid').toBe(instant);
});

test.each([
  ['2023-02-28', '2000-02-29', 22],
  ['2023-03-01', '2000-02-29', 23],
  ['2000-02-29', '2023-02-28', -22],
  ['2024-06-01T09:59', '2023-06-01T10:00', 0],
  ['2024-06-01', 'unknown', Number.NaN],
])('from %s back to %s are %d years', (first, second, years) => {
  // `toBe` tells -0 from 0 and finds NaN equal to itself, which the last two rows rely on.
  expect(differenceInYears(customParseISO(first), customParseISO(second))).toBe(years);
});

/*
 * Checks where a displayed text may still break: the plain spaces left in the second column are
 * the permitted places.
 */
import { expect, test } from 'vitest';
import { keepTogether } from './keepTogether';

test.each([
  ['4 Mar, 2026 - 12 Mar, 2026', '4_Mar,_2026 - 12_Mar,_2026'],
  ['27 نوفمبر، 2025', '27_نوفمبر،_2025'],
  ['1,200.00 SAR', '1,200.00_SAR'],
  ['9 Jan, 2027 (2 days)', '9_Jan,_2027 (2_days)'],
  ['1 Jan, 2027 | 9:20 AM', '1_Jan,_2027 | 9:20_AM'],
  ['King Fahd Road, Al Olaya', 'King Fahd Road, Al Olaya'],
  ['sara@wahat.example', 'sara|@wahat.example'],
])('%s breaks only between its parts', (text, kept) => {
  // Makes the invisible characters readable: "_" is a no-break space, "|" a zero-width one.
  expect(keepTogether(text).replaceAll('\u00a0', '_').replace('\u200b', '|')).toBe(kept);
});

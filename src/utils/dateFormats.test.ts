/*
 * Checks which texts are read as a day, by writing each result in one fixed format.
 */
import { expect, test } from 'vitest';
import { formatInEnglish, readDay } from './dateFormats';

// The last row needs a local zone at least an hour and a half ahead of UTC, where 22:30 is already
// the next day.
test.each([
  ['04 March, 2026', '2026-03-04'],
  ['05 Mar, 2026', '2026-03-05'],
  ['9 Nov, 2026', '2026-11-09'],
  ['31 May, 2026', '2026-05-31'],
  ['05-03-2026', '2026-03-05'],
  ['2026/03/05', '2026-03-05'],
  ['2026-03-05T22:30:00.000Z', '2026-03-06'],
])('the day "%s" is %s', (text, day) => {
  expect(formatInEnglish(text, 'YYYY-MM-DD')).toBe(day);
});

// "05 Foo, 2026" fits the pattern of a long day, but no month starts with "Foo", so it reaches
// dayjs unchanged.
test('a text that is not a date is invalid', () => {
  for (const text of ['', '05 Foo, 2026', 'soon']) expect(readDay(text).isValid()).toBe(false);
});

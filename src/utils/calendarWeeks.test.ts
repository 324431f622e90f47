/*
 * Checks how a month is split into weeks from Sunday, and how those weeks are labelled.
 */
import { expect, test } from 'vitest';
import { convertToWeeklyFormat, getWeeks } from './calendarWeeks';

// The last three numbers are the weeks, then the nulls in the first and last week. August 2026: 6
// + 31 = 37 cells need 6 weeks, leaving 42 - 37 = 5 empty.
test.each([
  ['February that fills four weeks', 2, 2026, 4, 0, 0],
  ['a long month that begins on Saturday', 8, 2026, 6, 6, 5],
  ['a month that ends on Saturday', 1, 2026, 5, 4, 0],
  ['a leap day', 2, 2024, 5, 4, 2],
])('%s', (_, month, year, weekCount, before, after) => {
  const weeks = getWeeks(month, year);
  const missing = (week: (number | null)[] = []) => week.filter((day) => day === null).length;
  expect([weeks.length, missing(weeks[0]), missing(weeks.at(-1))]).toEqual([
    weekCount,
    before,
    after,
  ]);
});

test('a week is labelled by its own days of the month', () => {
  const weeks = convertToWeeklyFormat(getWeeks(2, 2024), '2024-02-29');
  expect(weeks[0]).toEqual({ weekLabel: '01 Feb – 03 Feb', days: [1, 2, 3] });
  expect(weeks.at(-1)?.weekLabel).toBe('25 Feb – 29 Feb');
});

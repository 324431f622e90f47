/*
 * Checks which cells the bounds leave free, which pages can be turned to, and where a date outside
 * the bounds ends up. The tests share one shown day and one pair of bounds, and don't depend on
 * the current date.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { expect, test } from 'vitest';
import { canTurn, getCells, keepInside } from './calendarCells';

const march = dayjs('2025-03-31');
/**
 * Months count from 0 here: the range runs from 5 March, 14:00, to the start of 2 April.
 */
const bounds = { minimumDate: new Date(2025, 2, 5, 14), maximumDate: new Date(2025, 3, 2) };
const getFree = (panel: Parameters<typeof getCells>[0], shown: Dayjs) =>
  getCells(panel, shown, bounds).flatMap((cell) => (cell && !cell.isDisabled ? [cell.text] : []));

test('the days of the bounds themselves can be picked', () => {
  expect(getFree('days', march)[0]).toBe('5');
  expect(getFree('days', march.add(1, 'month'))).toEqual(['1', '2']);
  expect(getFree('months', march)).toEqual(['March', 'April']);
  expect(getFree('years', march)).toEqual(['2025']);
});

test('the months of a year are complete and in order, even if the shown day is a 31st', () => {
  const months = getCells('months', march, {}).map((cell) => cell?.date.month());
  expect(months).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
});

test('a page without a selectable day is not opened', () => {
  // April still has the 1st and the 2nd, while February ends before the first bound.
  expect([canTurn('days', march, 1, bounds), canTurn('days', march, -1, bounds)]).toEqual([
    true,
    false,
  ]);
  // 2025 is on the page 2020 – 2039, so the next one starts at 2040.
  expect(canTurn('years', march, 1, bounds)).toBe(false);
});

test('opens at the nearest day that can be picked', () => {
  expect(keepInside(dayjs('2030-01-01'), bounds).format('YYYY-MM-DD')).toBe('2025-04-02');
  expect(keepInside(dayjs('1999-01-01'), bounds).format('YYYY-MM-DD')).toBe('2025-03-05');
});

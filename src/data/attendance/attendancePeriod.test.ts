/*
 * Checks the date arithmetic of the attendance calendar with fixed dates, so the results don't
 * depend on the day the tests run. The cases sit where weeks, months and years meet.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import {
  type AttendancePeriod,
  followToday,
  getDateRange,
  manageMonth,
  startPeriod,
} from './attendancePeriod';

/**
 * 1 August 2026 is a Saturday and weeks begin on Sunday, so week 0 holds one day and the month
 * spreads over the indexes 0 to 5.
 */
const august: AttendancePeriod = {
  calendarType: 'Week',
  year: 2026,
  month: 8,
  week: 0,
  selectedDate: '2026-08-01',
};

test.each([
  ['a first week of one day', august, '2026-08-01', '2026-08-01', 1],
  ['a whole week', { ...august, week: 1 }, '2026-08-02', '2026-08-08', 2],
  ['a last week', { ...august, week: 5 }, '2026-08-30', '2026-08-31', 30],
  ['a month', { ...august, calendarType: 'Month' }, '2026-08-01', '2026-08-31', undefined],
] as const)('the date range of %s', (_, period, fromDate, toDate, day) => {
  expect(getDateRange(period)).toEqual({
    calendarType: period.calendarType,
    fromDate,
    toDate,
    day,
  });
});

test('changing the month may change the year, and a shorter month opens on its last day', () => {
  const today = dayjs('2026-12-31T10:00:00');
  // December 31 leads to January 31 and then to February 28. The way back selects January 31
  // again, because the day comes from `today` and not from the selection.
  const february = manageMonth(manageMonth(startPeriod(today), 'next', today), 'next', today);
  expect(february).toMatchObject({ year: 2027, month: 2, selectedDate: '2027-02-28' });
  expect(manageMonth(february, 'back', today)).toMatchObject({
    month: 1,
    selectedDate: '2027-01-31',
  });
});

test('at midnight a selection of today moves to the new day, and any other selection stays', () => {
  const [monday, tuesday, april] = ['2026-03-30', '2026-03-31', '2026-04-01'].map((day) =>
    dayjs(day),
  ) as [dayjs.Dayjs, dayjs.Dayjs, dayjs.Dayjs];
  const week = { ...startPeriod(monday), calendarType: 'Week', week: 2 } as const;
  const nextDay = followToday(week, monday, tuesday);
  expect(nextDay).toEqual({ ...week, selectedDate: '2026-03-31' });
  expect(followToday(nextDay, tuesday, april)).toEqual({
    ...startPeriod(april),
    calendarType: 'Week',
  });
  // The selection is March 30 but the day that ended is March 31, so the very same object must
  // come back.
  expect(followToday(week, tuesday, april)).toBe(week);
});

/*
 * Checks which days carry a leave mark and which dates a calendar page reports, using a month that
 * ends in the middle of a week.
 */
import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { getDateRangeOnPeriod, showMyLeaveDot, showTeamLeaveDot } from './calendarDateUtils';

const march = dayjs('2026-03-31');
const leaveDetails = { data: { dates_details: { my_leave_requests_dates: ['2026-03-09'] } } };

test('a day is marked only in the month of the leave', () => {
  expect(showMyLeaveDot(9, leaveDetails, march)).toBe(true);
  expect(showMyLeaveDot(9, leaveDetails, dayjs('2026-04-30'))).toBe(false);
  expect(showTeamLeaveDot(9, leaveDetails, march)).toBe(false);
  expect(showMyLeaveDot(9, undefined, march)).toBe(false);
});

test.each([
  ['Month', '2026-03-01', '2026-03-31'],
  ['Week', '2026-03-29', '2026-03-31'],
] as const)('the dates of the last page in the %s view', (calendarType, fromDate, toDate) => {
  const report = vi.fn();
  // March 2026 begins on a Sunday, so index 4 is its fifth week. It starts on the 29th and is cut
  // at Tuesday the 31st.
  getDateRangeOnPeriod(calendarType, march, 3, 4, report);
  expect(report).toHaveBeenCalledExactlyOnceWith({ fromDate, toDate });
});

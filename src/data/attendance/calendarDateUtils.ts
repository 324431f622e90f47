import dayjs from 'dayjs';
import { type CalendarDateRange, getDateKey, getDateRange } from './attendancePeriod';
import type { CalendarType } from './attendanceQueries';
import type { CalendarDetailsAnswer, CompanyCalendarDetails } from './CompanyCalendarDetails';

/** Any date in the month: only its year and month are used. */
type CalendarMonth = dayjs.ConfigType;

/** Whether a day of the month is among the dates, each "YYYY-MM-DD". */
export function showLeaveDot(
  day: number,
  dates: readonly string[] | null | undefined,
  dateCal: CalendarMonth,
): boolean {
  if (!dates?.length) return false;
  const shown = dayjs(dateCal);
  return dates.includes(getDateKey({ year: shown.year(), month: shown.month() + 1 }, day));
}

const findIn =
  (list: keyof NonNullable<CompanyCalendarDetails['dates_details']>) =>
  (day: number, leaveDetails: CalendarDetailsAnswer | undefined, dateCal: CalendarMonth) =>
    showLeaveDot(day, leaveDetails?.data?.dates_details?.[list], dateCal);

export const showMyHolidayDates = findIn('my_holidays_dates');
export const showTeamHolidayDates = findIn('team_holidays_dates');
export const showMyLeaveDot = findIn('my_leave_requests_dates');
export const showTeamLeaveDot = findIn('team_leave_requests_dates');

/**
 * Calls `report` with the first and last day of the month or, in the week view, of the week with
 * the index `weekIndex`.
 */
export function getDateRangeOnPeriod(
  calendarType: CalendarType,
  dateCal: CalendarMonth,
  monthIndex: number,
  weekIndex: number,
  report: (range: Pick<CalendarDateRange, 'fromDate' | 'toDate'>) => void,
): void {
  const { fromDate, toDate } = getDateRange({
    calendarType,
    year: dayjs(dateCal).year(),
    month: monthIndex,
    week: weekIndex,
  });
  report({ fromDate, toDate });
}

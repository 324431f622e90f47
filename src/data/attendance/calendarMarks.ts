/*
 * Tells whether a date is in one of the calendar's date lists.
 */
import type { CompanyCalendarDetails } from './CompanyCalendarDetails';

type Details = CompanyCalendarDetails | undefined;
type DateList = keyof NonNullable<CompanyCalendarDetails['dates_details']>;

/**
 * Compares exact texts, so "2026-3-9" doesn't match "2026-03-09". Missing details or a missing
 * list give false.
 */
const findIn = (list: DateList) => (date: string, details: Details) =>
  details?.dates_details?.[list]?.includes(date) ?? false;

/** Whether a day, "YYYY-MM-DD", carries the mark. */
export const showMyHolidayDates = findIn('my_holidays_dates');
export const showTeamHolidayDates = findIn('team_holidays_dates');
export const showMyLeaveDot = findIn('my_leave_requests_dates');
export const showTeamLeaveDot = findIn('team_leave_requests_dates');

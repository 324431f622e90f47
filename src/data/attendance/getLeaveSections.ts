/*
 * Splits the chosen period into spans of dates and collects the holidays and leaves that fall in
 * each. `getSpans` decides the sections by view, and `getLeaveSections` then filters the days into
 * them and removes repeats. Repeats are removed within one section only, so a leave of two days
 * shows under both days of a week but once in a month's week.
 */
import dayjs from 'dayjs';
import { convertToWeeklyFormat, getWeeks } from '@/utils/calendarWeeks';
import { getUniqueRows } from '@/utils/collections';
import { type AttendancePeriod, getDateKey, getDateRange } from './attendancePeriod';
import {
  type CalendarHoliday,
  type CalendarLeaveDay,
  type CalendarLeaveRequest,
  getHolidayKey,
} from './CompanyCalendarDetails';

export type LeaveSection = {
  /** Undefined in the day view. */
  title?: string;
  holidays: CalendarHoliday[];
  leaves: CalendarLeaveRequest[];
};

type Span = { title?: string; from: string; to: string };

function getSpans(period: AttendancePeriod): Span[] {
  const { calendarType, year, month, selectedDate } = period;
  if (calendarType === 'Day') return [{ from: selectedDate, to: selectedDate }];
  if (calendarType === 'Month') {
    // A week's span runs from its first to its last listed day; a week without days falls back to
    // the 1st.
    return convertToWeeklyFormat(getWeeks(month, year), getDateKey(period, 1)).map(
      ({ weekLabel, days }) => ({
        title: weekLabel,
        from: getDateKey(period, days[0] ?? 1),
        to: getDateKey(period, days.at(-1) ?? 1),
      }),
    );
  }
  const { day: first = 1, toDate } = getDateRange(period);
  // Counts both ends: from day 8 to '2026-03-14' gives 14 - 8 + 1 = 7 sections. This holds only
  // while both dates lie in the same month.
  const count = Number(toDate.slice(8)) - first + 1;
  return Array.from({ length: count }, (_, index) => {
    const date = getDateKey(period, first + index);
    return { title: dayjs(date).format('ddd, D MMM, YYYY'), from: date, to: date };
  });
}

/** The leaves of a day, of each day of a week, or of each week of a month. */
export function getLeaveSections(
  period: AttendancePeriod,
  days: readonly CalendarLeaveDay[] = [],
): LeaveSection[] {
  return getSpans(period).map(({ title, from, to }) => {
    // Comparing the dates as text works because year, month and day stand in that order with
    // leading zeros. Both ends belong to the span.
    const within = days.filter(({ date }) => from <= date && date <= to);
    // The service repeats a holiday or leave on each of its days.
    return {
      title,
      holidays: getUniqueRows(
        within.flatMap(({ holidays = [] }) => holidays),
        getHolidayKey,
      ),
      leaves: getUniqueRows(
        within.flatMap(({ leave_requests = [] }) => leave_requests),
        ({ id }) => String(id),
      ),
    };
  });
}

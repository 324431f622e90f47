import dayjs, { type Dayjs } from 'dayjs';
import { getWeeks } from '@/utils/calendarWeeks';
import { formatInEnglish } from '@/utils/dateFormats';
import type { CalendarType } from './attendanceQueries';

/** The period that the attendance calendar shows, and the day selected in it. */
export type AttendancePeriod = {
  calendarType: CalendarType;
  year: number;
  /** From 1. */
  month: number;
  /** Index of the week in the month, from 0; used only in the week view. */
  week: number;
  /** "YYYY-MM-DD" */
  selectedDate: string;
};

export type CalendarDateRange = {
  calendarType: CalendarType;
  /** "YYYY-MM-DD" */
  fromDate: string;
  toDate: string;
  /** The day of the month with which a week begins. */
  day?: number;
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const getDateKey = (
  { year, month }: Pick<AttendancePeriod, 'year' | 'month'>,
  day: number,
): string => `${year}-${twoDigits(month)}-${twoDigits(day)}`;

const getMonthLength = (year: number, month: number) => new Date(year, month, 0).getDate();

export function startPeriod(today = dayjs()): AttendancePeriod {
  return {
    calendarType: 'Day',
    year: today.year(),
    month: today.month() + 1,
    week: 0,
    selectedDate: formatInEnglish(today, 'YYYY-MM-DD'),
  };
}

/**
 * Called when a new day begins. A selection of today moves to the new day and keeps the view; any
 * other selection stays.
 */
export function followToday(
  period: AttendancePeriod,
  before: Dayjs,
  today: Dayjs,
): AttendancePeriod {
  if (period.selectedDate !== startPeriod(before).selectedDate) return period;
  const { calendarType, week } = period;
  return { ...startPeriod(today), calendarType, week: today.isSame(before, 'month') ? week : 0 };
}

export type Turn = 'back' | 'next';

/** Changes the month and selects today's day of the month, or the last day of a shorter month. */
export function manageMonth(
  period: AttendancePeriod,
  direction: Turn,
  today = dayjs(),
): AttendancePeriod {
  const first = new Date(period.year, period.month - 1 + (direction === 'next' ? 1 : -1), 1);
  const place = { year: first.getFullYear(), month: first.getMonth() + 1 };
  const day = Math.min(today.date(), getMonthLength(place.year, place.month));
  return { ...period, ...place, week: 0, selectedDate: getDateKey(place, day) };
}

/** Weeks run from Sunday to Saturday and are cut at the edges of the month. */
export function getDateRange(period: Omit<AttendancePeriod, 'selectedDate'>): CalendarDateRange {
  const { calendarType, year, month, week } = period;
  const days = getWeeks(month, year)[week]?.filter((day) => day !== null) ?? [];
  const first = days[0];
  const last = days.at(-1);
  if (calendarType !== 'Week' || first === undefined || last === undefined) {
    const length = getMonthLength(year, month);
    return { calendarType, fromDate: getDateKey(period, 1), toDate: getDateKey(period, length) };
  }
  return {
    calendarType,
    fromDate: getDateKey(period, first),
    toDate: getDateKey(period, last),
    day: first,
  };
}

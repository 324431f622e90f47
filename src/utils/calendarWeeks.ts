import dayjs from 'dayjs';

export const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

/** Translation keys, like the months; Sunday first. */
export const weekDayNames = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const;

export const weekDays = ['S', 'M', 'T', 'W', 'T', 'F', 'S'] as const;

/** Seven days from Sunday; null is a day of another month. */
type CalendarWeek = (number | null)[];

/** `month` is 1 for January. */
export function getWeeks(month: number, year: number): CalendarWeek[] {
  const first = new Date(year, month - 1, 1).getDay();
  const length = new Date(year, month, 0).getDate();
  const weekCount = Math.ceil((first + length) / 7);
  return Array.from({ length: weekCount }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = week * 7 + weekday - first + 1;
      return day >= 1 && day <= length ? day : null;
    }),
  );
}

/** "01 Mar – 04 Mar" for each week; `date` is any day of the month. */
export function convertToWeeklyFormat(
  weeks: readonly CalendarWeek[],
  date: dayjs.ConfigType,
): { weekLabel: string; days: number[] }[] {
  const label = (day: number) => dayjs(date).date(day).format('DD MMM');
  return weeks.flatMap((week) => {
    const days = week.filter((day) => day !== null);
    const [first] = days;
    const last = days.at(-1);
    if (first === undefined || last === undefined) return [];
    return [{ weekLabel: `${label(first)} – ${label(last)}`, days }];
  });
}

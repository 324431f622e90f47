import dayjs, { type Dayjs } from 'dayjs';
import { getWeeks } from '@/utils/calendarWeeks';

/** The unit that is picked: a day of a month, a month of a year, or a year. */
export type Panel = 'days' | 'months' | 'years';
export type Bounds = { minimumDate?: Date; maximumDate?: Date };
export type CalendarCell = {
  date: Dayjs;
  text: string;
  /** Read by screen readers instead of the text. */
  label: string;
  isNow: boolean;
  isDisabled: boolean;
};

const YEARS = 20;

export const PANELS = {
  days: { unit: 'day', columns: 7, page: [1, 'month'] },
  months: { unit: 'month', columns: 3, page: [1, 'year'] },
  years: { unit: 'year', columns: 4, page: [YEARS, 'year'] },
} as const;

type Unit = 'day' | 'month' | 'year';

/** A bound may carry a time: its own day can still be picked. */
const isOutside = (date: Dayjs, unit: Unit, { minimumDate, maximumDate }: Bounds) =>
  (minimumDate !== undefined && date.endOf(unit).isBefore(dayjs(minimumDate).startOf('day'))) ||
  (maximumDate !== undefined && date.startOf(unit).isAfter(maximumDate));

export const keepInside = (date: Dayjs, { minimumDate, maximumDate }: Bounds): Dayjs => {
  if (maximumDate && date.isAfter(maximumDate)) return dayjs(maximumDate);
  return minimumDate && date.isBefore(minimumDate) ? dayjs(minimumDate) : date;
};

const getFirstYear = (date: Dayjs) => Math.floor(date.year() / YEARS) * YEARS;

export function getTitle(panel: Panel, shown: Dayjs): string {
  if (panel === 'days') return shown.format('MMMM YYYY');
  if (panel === 'months') return shown.format('YYYY');
  return `${getFirstYear(shown)} – ${getFirstYear(shown) + YEARS - 1}`;
}

function getDates(panel: Panel, shown: Dayjs): (Dayjs | null)[] {
  const start = shown.startOf('month');
  if (panel === 'days') {
    const days = getWeeks(shown.month() + 1, shown.year()).flat();
    return days.map((day) => (day === null ? null : start.date(day)));
  }
  if (panel === 'months') return Array.from({ length: 12 }, (_, month) => start.month(month));
  return Array.from({ length: YEARS }, (_, index) => start.year(getFirstYear(shown) + index));
}

const FORMATS = {
  days: ['D', 'dddd, D MMMM YYYY'],
  months: ['MMMM', 'MMMM YYYY'],
  years: ['YYYY', 'YYYY'],
} as const;

/** All cells, row by row; null is an empty cell before the first or after the last day. */
export function getCells(panel: Panel, shown: Dayjs, bounds: Bounds): (CalendarCell | null)[] {
  const { unit } = PANELS[panel];
  const [text, label] = FORMATS[panel];
  return getDates(panel, shown).map(
    (date) =>
      date && {
        date,
        text: date.format(text),
        label: date.format(label),
        isNow: date.isSame(dayjs(), unit),
        isDisabled: isOutside(date, unit, bounds),
      },
  );
}

/** Whether the next or the previous page has a selectable cell. */
export function canTurn(panel: Panel, shown: Dayjs, by: 1 | -1, bounds: Bounds): boolean {
  const [count, unit] = PANELS[panel].page;
  const page = shown.startOf('month').add(count * by, unit);
  return getCells(panel, page, bounds).some((cell) => cell && !cell.isDisabled);
}

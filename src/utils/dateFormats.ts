import dayjs from 'dayjs';

export const DATE_SHORT_FORMAT = 'D MMM';
export const DATE_FORMAT = 'D MMM, YYYY';
export const DATE_TIME_FORMAT = 'D MMM, YYYY | h:mm A';
export const MONTH_YEAR_FORMAT = 'MMM, YYYY';

const LONG_DAY = /^(\d{1,2}) ([A-Z][a-z]{2,}),? (\d{4})$/;
const REVERSED_DAY = /^(\d{2})-(\d{2})-(\d{4})$/;

function toIsoDay(text: string): string {
  const [, date = '', name = '', year] = LONG_DAY.exec(text) ?? [];
  const month = name && dayjs.Ls.en?.months?.findIndex((own) => own.startsWith(name));
  if (typeof month !== 'number' || month < 0) return text.replace(REVERSED_DAY, '$3-$2-$1');
  return `${year}-${String(month + 1).padStart(2, '0')}-${date.padStart(2, '0')}`;
}

/**
 * Also reads the formats of service and forms: "04 March, 2026", "9 Nov, 2026", "05-03-2026". For
 * the phone's JavaScript engine, the first two are invalid and the last one is in the year 10.
 */
export const readDay = (date: dayjs.ConfigType): dayjs.Dayjs =>
  dayjs(typeof date === 'string' ? toIsoDay(date) : date);

/**
 * Formats with English month names and AM or PM in every language of the app, as the service
 * expects.
 */
export function formatInEnglish(date: dayjs.ConfigType, format: string): string {
  return readDay(date).locale('en').format(format);
}

/** "Tue, 7 Mar" in the language of the app. */
export function dateFormate(date?: dayjs.ConfigType): string {
  return dayjs(date).format('ddd, D MMM');
}

/** Date and time as texts, "07 Mar, 2023" and "09:05 am"; both are empty without a value. */
export function parseDate(value: dayjs.ConfigType): { date: string; time: string } {
  if (!value) return { date: '', time: '' };
  const moment = dayjs(value);
  return { date: moment.format('DD MMM, YYYY'), time: moment.format('hh:mm a') };
}

/**
 * Formats a day in the language of the app. Without a date the result is empty; an invalid one is
 * returned unchanged.
 */
export function formatDayAs(date: string | null | undefined, format: string): string {
  if (!date) return '';
  const day = readDay(date);
  return day.isValid() ? day.format(format) : date;
}

/** "7 Mar, 2023". */
export const formatDay = (date: string | null | undefined) => formatDayAs(date, DATE_FORMAT);

const BARE_DAY = /^\d{4}-\d{2}-\d{2}$/;
const SLASHED_DAY = /^(\d{2})\/(\d{2})\/(\d{4})$/;

/**
 * Formats "2025-03-07" and "07/03/2025", the values of forms, like other days. Only for display.
 */
export function writeBareDay(text: string): string {
  const day = text.replace(SLASHED_DAY, '$3-$2-$1');
  return BARE_DAY.test(day) ? formatDay(day) : text;
}

import dayjs from 'dayjs';

export const DATE_SHORT_FORMAT = 'D MMM';
export const DATE_FORMAT = 'D MMM, YYYY';
export const DATE_TIME_FORMAT = 'D MMM, YYYY | h:mm A';
export const MONTH_YEAR_FORMAT = 'MMM, YYYY';

/** English month names and markers whatever the language of the app; also what the service reads. */
export function formatInEnglish(date: dayjs.ConfigType, format: string): string {
  return dayjs(date).locale('en').format(format);
}

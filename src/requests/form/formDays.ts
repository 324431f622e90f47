import dayjs from 'dayjs';
import { formatInEnglish, readDay } from '@/utils/dateFormats';

/**
 * The format of days in fields, and in the requests to the service except for the days of a leave.
 */
export const showDay = (day: string) => day && formatInEnglish(day, 'DD MMMM, YYYY');

/** Empty for an invalid date, so that the form asks for one. */
export const toDay = (date: Date | string | null | undefined) =>
  date && readDay(date).isValid() ? formatInEnglish(date, 'YYYY-MM-DD') : '';

export const toDate = (day: string) => (day ? dayjs(day).toDate() : undefined);

/** Placeholder of an empty field. */
export const DAY_EXAMPLE = '15 Aug, 2023';

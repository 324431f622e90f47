import dayjs from 'dayjs';
import { formatInEnglish, readDay } from '@/utils/dateFormats';

/** How the service reads a day apart from the leave itself, and how the fields show it. */
export const showDay = (day: string) => day && formatInEnglish(day, 'DD MMMM, YYYY');

/** Nothing for what is no day: the form then asks for one. */
export const toDay = (date: Date | string | null | undefined) =>
  date && readDay(date).isValid() ? formatInEnglish(date, 'YYYY-MM-DD') : '';

export const toDate = (day: string) => (day ? dayjs(day).toDate() : undefined);

/** Shows in an empty field what will stand there. */
export const DAY_EXAMPLE = '15 Aug, 2023';

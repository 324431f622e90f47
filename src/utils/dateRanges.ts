import dayjs from 'dayjs';
import { DATE_SHORT_FORMAT, formatDay } from './dateFormats';

/**
 * "5 Mar - 9 Mar, 2025"; the first date carries its year only when it is another. What is no date
 * is shown as it came. All in the language of the app.
 */
export function getHomeLeaveItemFormattedDateString(from: string, to: string): string {
  if (from === to) return formatDay(to);
  const isSameYear = dayjs(from).year() === dayjs(to).year();
  const start = isSameYear ? dayjs(from).format(DATE_SHORT_FORMAT) : formatDay(from);
  return `${start} - ${formatDay(to)}`;
}

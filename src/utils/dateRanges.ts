import dayjs from 'dayjs';
import { DATE_SHORT_FORMAT, formatDay } from './dateFormats';

/**
 * "5 Mar - 9 Mar, 2025" in the language of the app. The first date has a year only if it differs.
 * Invalid dates are shown unchanged.
 */
export function getHomeLeaveItemFormattedDateString(from: string, to: string): string {
  if (from === to) return formatDay(to);
  const isSameYear = dayjs(from).year() === dayjs(to).year();
  const start = isSameYear ? dayjs(from).format(DATE_SHORT_FORMAT) : formatDay(from);
  return `${start} - ${formatDay(to)}`;
}

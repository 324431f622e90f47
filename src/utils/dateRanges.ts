import dayjs from 'dayjs';
import { DATE_FORMAT, DATE_SHORT_FORMAT, formatInEnglish } from './dateFormats';
import { keepLeftToRight } from './keepLeftToRight';

const write = (text: string, format: string) =>
  dayjs(text).isValid() ? formatInEnglish(text, format) : text;

/**
 * "5 Mar - 9 Mar, 2025"; the first date carries its year only when it is another. What is no date
 * is shown as it came.
 */
export function getHomeLeaveItemFormattedDateString(from: string, to: string): string {
  if (from === to) return keepLeftToRight(write(to, DATE_FORMAT));
  const isSameYear = dayjs(from).year() === dayjs(to).year();
  const start = write(from, isSameYear ? DATE_SHORT_FORMAT : DATE_FORMAT);
  return keepLeftToRight(`${start} - ${write(to, DATE_FORMAT)}`);
}

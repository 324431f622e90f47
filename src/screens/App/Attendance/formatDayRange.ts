import dayjs from 'dayjs';
import { DATE_SHORT_FORMAT } from '@/utils/dateFormats';

/** "30 Mar - 2 Apr" in the language of the app; one day is written once. */
export function formatDayRange(from: string | undefined, to = from): string {
  const days = from === to ? [from] : [from, to];
  return days.map((day) => (day ? dayjs(day).format(DATE_SHORT_FORMAT) : '')).join(' - ');
}

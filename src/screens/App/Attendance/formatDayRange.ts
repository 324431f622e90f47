import dayjs from 'dayjs';

/** "30 Mar - 02 Apr" in the language of the app. A single day is written once. */
export function formatDayRange(from: string | undefined, to = from): string {
  const days = from === to ? [from] : [from, to];
  return days.map((day) => (day ? dayjs(day).format('DD MMM') : '')).join(' - ');
}

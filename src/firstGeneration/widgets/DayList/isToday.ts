import dayjs from 'dayjs';

/** Compares in the device's time zone. A missing date counts as today. */
export const isToday = (date: string | null | undefined, today = dayjs()): boolean =>
  dayjs(date || undefined).isSame(today, 'day');

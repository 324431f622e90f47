import dayjs from 'dayjs';

/** By the calendar of the device. What has no date has only just come. */
export const isToday = (date: string | null | undefined, today = dayjs()): boolean =>
  dayjs(date || undefined).isSame(today, 'day');

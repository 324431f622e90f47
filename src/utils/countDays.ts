import dayjs, { type ConfigType } from 'dayjs';

/**
 * Calendar days from one date to another. The `diff` of dayjs is a day short if the first day
 * starts at 01:00, as in Cairo and Beirut when daylight saving time begins.
 */
export const countDays = (from: ConfigType, to: ConfigType): number =>
  Math.round(dayjs(to).startOf('day').diff(dayjs(from).startOf('day'), 'day', true));

import dayjs, { type ConfigType } from 'dayjs';

/**
 * Calendar days from one date to another. The library's own difference lacks one after a day that begins
 * at one o'clock, as in Cairo and Beirut when summer time comes.
 */
export const countDays = (from: ConfigType, to: ConfigType): number =>
  Math.round(dayjs(to).startOf('day').diff(dayjs(from).startOf('day'), 'day', true));

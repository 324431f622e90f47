import { minutes_to_hhmm } from '@/utils/durations';
import { keepTogether } from '@/utils/keepTogether';

/**
 * "1 hr 30 mins"; empty for zero or a missing value, so that rows can show a dash. Less than half a
 * minute counts as one, because callers may write a sign in front.
 */
export const writeMinutes = (minutes: number | null | undefined): string =>
  minutes ? keepTogether(minutes_to_hhmm(Math.round(minutes) || 1).trim()) : '';

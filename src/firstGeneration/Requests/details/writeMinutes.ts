import { minutes_to_hhmm } from '@/utils/durations';

/** "-1 hr 30 mins"; empty for zero or a missing value. */
export function writeMinutes(minutes: number | string | null | undefined): string {
  const value = Number(minutes);
  if (!value) return '';
  return `${value < 0 ? '-' : ''}${minutes_to_hhmm(Math.round(Math.abs(value))).trim()}`;
}

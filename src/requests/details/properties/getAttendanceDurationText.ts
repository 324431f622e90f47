/*
 * Turns a number of minutes into a duration text, with a minus sign for negative numbers.
 */
import type { Translate } from '@/i18n/i18n';
import { getDurationString } from '@/utils/durations';
import { writeSigned } from '@/utils/keepLeftToRight';

/** Writes "-1 hr 30 mins", or an empty text for 0 minutes. */
export function getAttendanceDurationText(
  minutes: number | string | null | undefined,
  t: Translate,
): string {
  const value = Number(minutes);
  // Null, undefined and texts that aren't numbers also end here, as 0 or NaN.
  if (!value) return '';
  const duration = getDurationString(value, t);
  return value < 0 ? writeSigned('-', duration) : duration;
}

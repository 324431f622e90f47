import type { Translate } from '@/i18n/i18n';
import { getDurationString } from '@/utils/durations';

/** Writes "-1 hr 30 mins", or an empty text for 0 minutes. */
export function getAttendanceDurationText(
  minutes: number | string | null | undefined,
  t: Translate,
): string {
  const value = Number(minutes);
  if (!value) return '';
  return `${value < 0 ? '-' : ''}${getDurationString(value, t)}`;
}

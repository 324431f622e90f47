import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** "3 hours ago" in the language of the app; nothing without a moment. */
export function getAge(moment: string | null | undefined, now?: ConfigType): string {
  const parsed = dayjs(moment || null);
  return parsed.isValid() ? parsed.from(now) : '';
}

/**
 * The time from which to look back at something that has happened: the service's clock may be ahead of the
 * device's, and what has just come is newer than the minute that a screen shows.
 */
export function notBefore(moment: string | null | undefined, now: Dayjs): Dayjs {
  const parsed = dayjs(moment || null);
  return parsed.isAfter(now) ? parsed : now;
}

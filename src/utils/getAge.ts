import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** "3 hours ago" in the language of the app; empty without a date. */
export function getAge(moment: string | null | undefined, now?: ConfigType): string {
  const parsed = dayjs(moment || null);
  return parsed.isValid() ? parsed.from(now) : '';
}

/**
 * The later one of `moment` and `now`, so that no event is shown in the future: the service's clock
 * may be ahead of the device's, and a new event may be later than the minute for which the screen
 * was drawn.
 */
export function notBefore(moment: string | null | undefined, now: Dayjs): Dayjs {
  const parsed = dayjs(moment || null);
  return parsed.isAfter(now) ? parsed : now;
}

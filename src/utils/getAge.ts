import dayjs, { type ConfigType } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** "3 hours ago" in the language of the app; nothing without a moment. */
export function getAge(moment: string | null | undefined, now?: ConfigType): string {
  const parsed = dayjs(moment || null);
  return parsed.isValid() ? parsed.from(now) : '';
}

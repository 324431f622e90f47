import dayjs, { type ConfigType } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { DATE_FORMAT } from '@/utils/dateFormats';

dayjs.extend(relativeTime);

/** "3 hours ago | 7 Mar, 2025" in the language of the app; nothing without a moment. */
export function formatInboxTimestamp(createdAt: string | null | undefined, now?: ConfigType) {
  const moment = dayjs(createdAt || null);
  if (!moment.isValid()) return '';
  return `${moment.from(now)} | ${moment.format(DATE_FORMAT)}`;
}

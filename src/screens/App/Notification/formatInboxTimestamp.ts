import dayjs, { type ConfigType } from 'dayjs';
import { DATE_FORMAT } from '@/utils/dateFormats';
import { getAge } from '@/utils/getAge';

/** "3 hours ago | 7 Mar, 2025" in the language of the app; empty without a date. */
export function formatInboxTimestamp(createdAt: string | null | undefined, now?: ConfigType) {
  const age = getAge(createdAt, now);
  return age && `${age} | ${dayjs(createdAt).format(DATE_FORMAT)}`;
}

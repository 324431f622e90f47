import type { AnnouncementRecipientPage } from '@/data/announcements/AnnouncementRecipient';

/**
 * The number of unread announcements on the first page. If there are only older unread ones, a dot.
 * Undefined if everything has been read.
 */
export function getUnreadBadge(
  page: AnnouncementRecipientPage | undefined,
  hasUnread: boolean | undefined,
): { text: string } | { dot: true } | undefined {
  const count = page?.announcement_recipients.filter(({ is_read }) => !is_read).length ?? 0;
  if (count === 0) return hasUnread ? { dot: true } : undefined;
  // If the whole page is unread, there may be more on the next one.
  const isFull = count === page?.pagination.per_page;
  return { text: isFull ? `${Math.max(count - 1, 1)}+` : String(count) };
}

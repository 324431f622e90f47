import type { AnnouncementRecipientPage } from '@/data/announcements/AnnouncementRecipient';

/** A number, a dot when what is new lies further back, or nothing. */
export function getUnreadBadge(
  page: AnnouncementRecipientPage | undefined,
  hasUnread: boolean | undefined,
): { text: string } | { dot: true } | undefined {
  const count = page?.announcement_recipients.filter(({ is_read }) => !is_read).length ?? 0;
  if (count === 0) return hasUnread ? { dot: true } : undefined;
  // A page that is new from end to end says nothing about the next.
  const isFull = count === page?.pagination.per_page;
  return { text: isFull ? `${Math.max(count - 1, 1)}+` : String(count) };
}

import { getUniqueRows } from '@/utils/collections';
import type { InboxNotification, NotificationPage } from './InboxNotification';
import { type NotificationSegment, RPP } from './notificationCategories';

/** What is asked for: a page, of the newer or of the older notifications. */
export type NotificationPageParam = { page?: number; old_notifications?: boolean };

/** The inboxes that there are: today's, and the first generation's two. */
export type InboxName = 'redesigned' | 'tabs' | 'first';

type Inbox = {
  rowsPerPage: number;
  /** Asks for nothing more once it holds as many rows as the service has counted. */
  isCounted: boolean;
  /** Goes on with the older notifications. */
  hasOld: boolean;
};

export const INBOXES: Record<InboxName, Inbox> = {
  redesigned: { rowsPerPage: RPP, isCounted: true, hasOld: false },
  tabs: { rowsPerPage: RPP, isCounted: true, hasOld: true },
  first: { rowsPerPage: 10, isCounted: false, hasOld: true },
};

/**
 * Asked for their celebrations, the first generation's inboxes leave it to the service which ones to begin
 * with.
 */
export const getFirstNotificationPage = (
  inbox: InboxName,
  segment: NotificationSegment,
): NotificationPageParam =>
  INBOXES[inbox].hasOld && segment === 'celebrations'
    ? { page: 1 }
    : { page: 1, old_notifications: false };

/** Rows that moved to the next page between two requests arrive twice. */
export const joinNotificationPages = (pages: readonly NotificationPage[]): InboxNotification[] =>
  getUniqueRows(
    pages.flatMap(({ notifications = [] }) => notifications),
    ({ id }) => String(id),
  );

/** What follows a page, if anything does. */
export function getNextNotificationPage(
  name: InboxName,
  pages: readonly NotificationPage[],
  asked: NotificationPageParam,
): NotificationPageParam | undefined {
  const { isCounted, hasOld } = INBOXES[name];
  const last = pages.at(-1);
  if (!last) return undefined;
  const { next_page: nextPage, total_pages = 0, total_entries = 0 } = last.pagination;
  const held = pages.reduce((sum, { notifications }) => sum + (notifications?.length ?? 0), 0);
  if (isCounted && (!nextPage || held >= total_entries)) return undefined;
  if (!hasOld) return nextPage ? { page: nextPage, old_notifications: false } : undefined;

  const { has_old_notification, is_old_notifications } = last;
  const hasMoreOld = is_old_notifications && nextPage && nextPage <= total_pages;
  if (has_old_notification || hasMoreOld) {
    const page = nextPage ?? undefined;
    // The service may name the page that was just asked for: stop instead of looping.
    const isAsked = asked.old_notifications === true && asked.page === page;
    return isAsked ? undefined : { page, old_notifications: true };
  }
  return nextPage && !is_old_notifications ? { page: nextPage } : undefined;
}

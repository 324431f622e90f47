import { getUniqueRows } from '@/utils/collections';
import type { InboxNotification, NotificationPage } from './InboxNotification';
import { type NotificationSegment, RPP } from './notificationCategories';

/** Parameters that request a page of the newer or of the older notifications. */
export type NotificationPageParam = { page?: number; old_notifications?: boolean };

/** The redesigned inbox, and the two inboxes of the first generation. */
export type InboxName = 'redesigned' | 'tabs' | 'first';

type Inbox = {
  rowsPerPage: number;
  /** Requests no further page once as many rows are loaded as the service has counted. */
  isCounted: boolean;
  /** Continues with the older notifications after the newer ones. */
  hasOld: boolean;
};

export const INBOXES: Record<InboxName, Inbox> = {
  redesigned: { rowsPerPage: RPP, isCounted: true, hasOld: false },
  tabs: { rowsPerPage: RPP, isCounted: true, hasOld: true },
  first: { rowsPerPage: 10, isCounted: false, hasOld: true },
};

/**
 * For celebrations, the first generation's inboxes leave `old_notifications` out: the service then
 * decides with which ones to begin.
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
    pages.flatMap(({ notifications }) => notifications ?? []),
    ({ id }) => String(id),
  );

/** The parameters of the next page; undefined after the last one. */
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
    // The service may announce the page that was just loaded: stop instead of requesting it
    // forever.
    const isAsked = asked.old_notifications === true && asked.page === page;
    return isAsked ? undefined : { page, old_notifications: true };
  }
  return nextPage && !is_old_notifications ? { page: nextPage } : undefined;
}

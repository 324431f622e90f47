/*
 * Builds the cache keys of announcements and notifications from general to specific, so that a
 * shorter key matches the longer ones that begin with it.
 */
import type { Id } from './KeyParts';

export const announcements = {
  all: () => ['announcements'] as const,
  announcementList: () => ['announcements', 'announcementList'] as const,
  announcementWidgetList: () => ['announcements', 'announcementWidgetList'] as const,
  // Matches the details for every recipient.
  allDetails: () => ['announcements', 'announcementDetails'] as const,
  announcementDetails: (recipientId: Id) =>
    ['announcements', 'announcementDetails', recipientId] as const,
  allComments: () => ['announcements', 'announcementComments'] as const,
  announcementComments: (announcementId: Id) =>
    ['announcements', 'announcementComments', announcementId] as const,
  // Shares the first part, so invalidating `all()` refreshes the unread state too.
  hasUnreadAnnouncements: () => ['announcements', 'hasUnreadAnnouncements'] as const,
};

export const notifications = {
  all: () => ['notifications'] as const,
  lists: () => ['notifications', 'list'] as const,
  // Both parts are required; `lists()` matches every inbox and segment.
  list: (inbox: string, segment: string) => ['notifications', 'list', inbox, segment] as const,
  unread: ['notifications', 'unread'] as const,
};

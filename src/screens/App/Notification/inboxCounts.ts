/*
 * Decides what counts as unread in the inbox and counts it among the rows that are already loaded.
 * Without loaded data, both counts are 0.
 */
import { useAnnouncementInfiniteQuery } from '@/data/announcements/announcementQueries';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { useLoadedNotifications } from '@/data/notifications/notificationQueries';
import type { Inbox } from './useInbox';

/**
 * Both conditions must hold: id 7 with is_read false is unread while openedIds is [], and read
 * once it is [7].
 */
export const isUnreadNotification = (
  { id, is_read }: InboxNotification,
  openedIds: readonly number[],
): boolean => !is_read && !openedIds.includes(id);

/** The number of unread notifications among the loaded rows. The service doesn't count them. */
export const useNotificationUnreadCount = ({ segment, openedIds }: Inbox): number =>
  useLoadedNotifications(segment)?.filter((item) => isUnreadNotification(item, openedIds)).length ??
  0;

export const useAnnouncementUnreadCount = (): number =>
  useAnnouncementInfiniteQuery({ enabled: false }).data?.filter(({ is_read }) => !is_read).length ??
  0;

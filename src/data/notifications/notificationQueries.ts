/*
 * Loads the notification inbox page by page and marks it as read. Each inbox and segment has its
 * own cache entry, whose pages stay as the service sent them and are joined into rows only when
 * read. Fetching a page also compares its notifications with the cached request and expense lists.
 * Marking as read edits the cached pages directly, then restarts the lists.
 */
import {
  type InfiniteData,
  infiniteQueryOptions,
  // biome-ignore lint/style/noRestrictedImports: only for what another hook has loaded.
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect } from 'react';
import { apiGet, apiPut } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { keepFirstPage, restartLists } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { usePagedQuery } from '@/core/query/usePagedQuery';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import type { NotificationPage } from './InboxNotification';
import {
  NOTIFICATION_SEGMENT_CATEGORIES,
  type NotificationSegment,
} from './notificationCategories';
import {
  getFirstNotificationPage,
  getNextNotificationPage,
  INBOXES,
  type InboxName,
  joinNotificationPages,
  type NotificationPageParam,
} from './notificationPages';
import { reloadChangedLists } from './reloadChangedLists';
import { unreadNotificationsQuery } from './useUnreadNotificationsQuery';

/**
 * Besides returning the page, this passes its notifications to `reloadChangedLists`, so a refetch
 * of the inbox can also outdate other lists.
 */
async function fetchNotificationPage(
  inbox: InboxName,
  segment: NotificationSegment,
  asked: NotificationPageParam,
): Promise<NotificationPage> {
  const { data } = await apiGet<{ data?: NotificationPage }>('/notifications', {
    'category[]': NOTIFICATION_SEGMENT_CATEGORIES[segment],
    all: true,
    ...asked,
    rpp: INBOXES[inbox].rowsPerPage,
  });
  // Paging reads `pagination` without a check of its own, so an answer lacking it fails here as a
  // query error.
  if (!data?.pagination) throw new Error('Invalid API response: Missing pagination data');
  reloadChangedLists(data.notifications ?? []);
  return data;
}

const getNotificationsQuery = (inbox: InboxName, segment: NotificationSegment) =>
  infiniteQueryOptions({
    queryKey: QueryKeys.notifications.list(inbox, segment),
    queryFn: ({ pageParam }) => fetchNotificationPage(inbox, segment, pageParam),
    initialPageParam: getFirstNotificationPage(inbox, segment),
    // `asked` holds the parameters of the last loaded page. They are needed to notice when the
    // service announces that same page again.
    getNextPageParam: (_, pages, asked) => getNextNotificationPage(inbox, pages, asked),
    // Runs on the cached pages, so the cache keeps the page structure that `showAllRead` relies on
    // while components receive a flat list without duplicates.
    select: ({ pages }) => joinNotificationPages(pages),
    staleTime: ALWAYS_STALE,
  });

type Options = { inbox?: InboxName; enabled?: boolean };

/** Leaving a segment keeps only its first page, so the next visit refetches just that one. */
export function useNotificationsInfiniteQuery(
  segment: NotificationSegment,
  { inbox = 'redesigned', enabled = true }: Options = {},
) {
  const queryClient = useQueryClient();
  useEffect(() => {
    if (!enabled) return undefined;
    // As an effect's cleanup, this runs on unmount and also when the inbox or segment changes,
    // still with the previous values. A disabled query registers no cleanup and leaves the pages
    // alone.
    return () => keepFirstPage(queryClient, QueryKeys.notifications.list(inbox, segment));
  }, [queryClient, inbox, segment, enabled]);
  return usePagedQuery({ ...getNotificationsQuery(inbox, segment), enabled });
}

/** Returns notifications that another component has loaded, and requests nothing. */
export const useLoadedNotifications = (segment: NotificationSegment) =>
  useInfiniteQuery({ ...getNotificationsQuery('redesigned', segment), enabled: false }).data;

/**
 * Marks the cached notifications as read, so that dots and badges disappear before the lists have
 * been loaded again.
 */
function showAllRead(): void {
  // The key covers the lists of all inboxes and segments. Entries without data stay as they are,
  // and new objects are built because cached data must not be mutated.
  queryClient.setQueriesData<InfiniteData<NotificationPage>>(
    { queryKey: QueryKeys.notifications.lists() },
    (held) =>
      held && {
        ...held,
        pages: held.pages.map((page) => ({
          ...page,
          notifications: page.notifications?.map((row) => ({ ...row, is_read: true })),
        })),
      },
  );
  queryClient.setQueryData(unreadNotificationsQuery.queryKey, { data: { unread: false } });
}

/** The service can only mark all notifications as read, not a single one. */
export const useMarkAllNotificationsRead = (reactions?: WriteReactions) =>
  useWrite<void>(
    {
      name: ['read-notifications'],
      send: async () => {
        await apiPut('/notifications/mark_as_read');
        // Reached only after the service has accepted the request; a failure leaves the unread
        // marks in place.
        showAllRead();
      },
      changes: () => restartLists(queryClient, QueryKeys.notifications.all()),
    },
    reactions,
  );

import {
  type InfiniteData,
  infiniteQueryOptions,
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
import type { InboxNotification, NotificationPage } from './InboxNotification';
import {
  NOTIFICATION_SEGMENT_CATEGORIES,
  type NotificationSegment,
} from './notificationCategories';

const ROWS_PER_PAGE = 15;

type Pages = InfiniteData<NotificationPage, number>;

async function fetchNotificationPage(
  segment: NotificationSegment,
  page: number,
): Promise<NotificationPage> {
  const { data } = await apiGet<{ data?: NotificationPage }>('/notifications', {
    'category[]': NOTIFICATION_SEGMENT_CATEGORIES[segment],
    all: true,
    old_notifications: false,
    page,
    rpp: ROWS_PER_PAGE,
  });
  if (!data?.pagination) throw new Error('Invalid API response: Missing pagination data');
  return data;
}

const joinPages = ({ pages }: Pages): InboxNotification[] =>
  pages.flatMap(({ notifications = [] }) => notifications);

function getNextPage({ pagination }: NotificationPage, pages: NotificationPage[]) {
  const held = joinPages({ pages, pageParams: [] }).length;
  return held < (pagination.total_entries ?? 0) ? pagination.next_page : undefined;
}

const getNotificationsQuery = (segment: NotificationSegment) =>
  infiniteQueryOptions({
    queryKey: QueryKeys.notifications.list(segment),
    queryFn: ({ pageParam }) => fetchNotificationPage(segment, pageParam),
    initialPageParam: 1,
    getNextPageParam: getNextPage,
    select: joinPages,
    staleTime: ALWAYS_STALE,
  });

/** Each look at a segment asks for its first page anew; what it held stays until that has come. */
export function useNotificationsInfiniteQuery(segment: NotificationSegment) {
  const queryClient = useQueryClient();
  useEffect(
    () => () => keepFirstPage(queryClient, QueryKeys.notifications.list(segment)),
    [queryClient, segment],
  );
  return usePagedQuery(getNotificationsQuery(segment));
}

/** The notifications that another part of the screen has loaded. */
export const useLoadedNotifications = (segment: NotificationSegment) =>
  useInfiniteQuery({ ...getNotificationsQuery(segment), enabled: false }).data;

/** The service marks all or none. */
export const useMarkAllNotificationsRead = (reactions?: WriteReactions) =>
  useWrite<void>(
    {
      name: ['read-notifications'],
      send: () => apiPut('/notifications/mark_as_read'),
      changes: () => restartLists(queryClient, QueryKeys.notifications.all()),
    },
    reactions,
  );

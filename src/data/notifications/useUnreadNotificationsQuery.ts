/*
 * Asks the service whether there are unread notifications and treats the answer as fresh for ten
 * minutes. The options are exported apart from the hook, which spreads the caller's options last,
 * so that a given `staleTime` replaces the default.
 */
import { queryOptions } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { TEN_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

export const fetchUnreadNotifications = () =>
  apiGet<{ data?: { unread?: boolean } }>('/notifications/unread', undefined, undefined, {
    isUnasked: true,
  });

export const unreadNotificationsQuery = queryOptions({
  queryKey: QueryKeys.notifications.unread,
  queryFn: fetchUnreadNotifications,
  staleTime: TEN_MINUTES,
});

/** Whether the employee has notifications that they haven't seen. */
export const useUnreadNotificationsQuery = (options: { staleTime?: number } = {}) =>
  useQuery({ ...unreadNotificationsQuery, ...options });

import { useQuery } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';

export const fetchUnreadNotifications = () =>
  apiGet<{ data?: { unread?: boolean } }>('/notifications/unread');

/** Whether the employee has notifications that they haven't seen. */
export const useUnreadNotificationsQuery = (options: { staleTime?: number } = {}) =>
  useQuery({
    queryKey: QueryKeys.notifications.unread,
    queryFn: fetchUnreadNotifications,
    staleTime: 600_000,
    ...options,
  });

import dayjs from 'dayjs';
import { outdateLists } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { requestChanges } from '../requests/lists/checkRow';
import { findLists } from '../requests/lists/refreshRequestLists';
import type { InboxNotification } from './InboxNotification';
import { getNotificationItemType } from './notificationCategories';

/**
 * Reloads the lists of requests and expenses that are older than the latest notification about a
 * request. Otherwise they would contradict the inbox until they are outdated by themselves.
 */
export function reloadChangedLists(notifications: readonly InboxNotification[]): void {
  const changes = notifications
    .filter(({ category }) => getNotificationItemType(category) === 'request')
    .map(({ created_at }) => dayjs(created_at).valueOf() || 0);
  const latest = Math.max(0, ...changes);
  // Whoever returns from the inbox to a list finds its rows where they were.
  if (findLists(queryClient).some(({ state }) => state.data && state.dataUpdatedAt < latest)) {
    requestChanges.emit('unknown');
  }
  for (const queryKey of [QueryKeys.requests.all(), QueryKeys.expense.all()]) {
    void outdateLists(queryClient, queryKey, latest);
  }
}

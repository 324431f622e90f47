import type { Query, QueryClient } from '@tanstack/react-query';
import { isSameRecord, RECENT } from '../isSameRecord';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { fetchRequestsPage } from './fetchRequestsPage';
import { findLists, type RequestPages, readKey } from './refreshRequestLists';

/**
 * Whether a row still shows its request as it is. Lists stay for half an hour, and the person who
 * filed the request can change it meanwhile. A row that the service no longer returns counts as
 * current, because the service refuses a decision on it with its own text.
 */
export async function isRowCurrent(
  queryClient: QueryClient,
  item: RequestApprovalItem,
): Promise<boolean> {
  const isSame = (row: RequestApprovalItem) =>
    row.id === item.id && isSameRecord(row.request, item.request);
  const findPage = ({ state }: Query) =>
    (state.data as RequestPages | undefined)?.pages.findIndex(({ requests }) =>
      requests?.some(isSame),
    ) ?? -1;
  const lists = findLists(queryClient).filter((list) => findPage(list) >= 0);
  const [list] = lists;
  if (!list || lists.some(({ state }) => Date.now() - state.dataUpdatedAt < RECENT)) return true;
  const shown = findPage(list) + 1;
  // New requests may have moved it to the next page.
  for (const page of [shown, shown + 1]) {
    const { requests, pagination } = await fetchRequestsPage(page, ...readKey(list));
    const row = requests?.find(({ id }) => id === item.id);
    if (row) return isSame(row);
    if (!pagination.next_page) break;
  }
  return true;
}

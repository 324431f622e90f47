import type { Query, QueryClient } from '@tanstack/react-query';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { fetchRequestsPage } from './fetchRequestsPage';
import { findLists, getAskedAt, type RequestPages, readKey } from './refreshRequestLists';

const getPages = ({ state }: Query) => (state.data as RequestPages | undefined)?.pages ?? [];

/**
 * Finds the newest record of a listed request. A copy that the client requested more than `freshFor`
 * ms ago is requested again. Undefined when the service doesn't list it any more.
 */
export async function readRow(
  queryClient: QueryClient,
  isMeant: (row: RequestApprovalItem) => boolean,
  freshFor: number,
): Promise<RequestApprovalItem | undefined> {
  const lists = findLists(queryClient);
  const [newest] = lists
    .flatMap((list) =>
      getPages(list).flatMap((page, index) =>
        (page.requests ?? []).filter(isMeant).map((row) => ({
          row: { ...row, askedAt: getAskedAt(page, row) },
          list,
          place: index + 1,
        })),
      ),
    )
    .sort((one, other) => other.row.askedAt - one.row.askedAt);
  if (newest && Date.now() - newest.row.askedAt < freshFor) return newest.row;

  const isShown = (list: Query) => list.isActive() && readKey(list)[1].isTeam;
  const list = newest?.list ?? lists.findLast(isShown);
  if (!list) return undefined;
  // New requests move older ones to the next page. A report that was sent again is on the first.
  const place = newest?.place ?? getPages(list).length + 1;
  for (const page of new Set([place, place + 1, 1])) {
    const { requests, askedAt } = await fetchRequestsPage(page, ...readKey(list));
    const row = requests?.find(isMeant);
    if (row) return { ...row, askedAt };
  }
  return undefined;
}

import type { Query, QueryClient } from '@tanstack/react-query';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { fetchRequestsPage } from './fetchRequestsPage';
import { ROWS_PER_PAGE } from './getRequestListQuery';
import { findLists, getAskedAt, type RequestPages, readKey } from './refreshRequestLists';
import { getRequestRows } from './useRequestsInfiniteQuery';

const getData = ({ state }: Query) => state.data as RequestPages | undefined;
const getPages = (list: Query) => getData(list)?.pages ?? [];

/**
 * The page on which the service probably has a row. In a long list that is not always the one with
 * which the client has loaded it: decided requests leave the list, and later ones move up.
 */
function findPage(list: Query, isMeant: (row: RequestApprovalItem) => boolean): number {
  const pages = getPages(list);
  const place = getRequestRows(getData(list)).findIndex(isMeant);
  if (place < 0) return pages.length + 1;
  const above = pages.slice(
    0,
    pages.findIndex(({ requests }) => requests?.some(isMeant)),
  );
  const leftOut = above.reduce((sum, page) => sum + (page.leftOut ?? 0), 0);
  return Math.floor((place + leftOut) / ROWS_PER_PAGE) + 1;
}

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
      getPages(list).flatMap((page) =>
        (page.requests ?? []).filter(isMeant).map((row) => ({
          row: { ...row, askedAt: getAskedAt(page, row) },
          list,
        })),
      ),
    )
    .sort((one, other) => other.row.askedAt - one.row.askedAt);
  if (newest && Date.now() - newest.row.askedAt < freshFor) return newest.row;

  const isShown = (list: Query) => list.isActive() && readKey(list)[1].isTeam;
  const list = newest?.list ?? lists.findLast(isShown);
  if (!list) return undefined;
  const load = async (page: number) => {
    // A refusal must not lead the person away from the screen.
    const meta = { isUnasked: true };
    const { requests, askedAt } = await fetchRequestsPage(page, ...readKey(list), meta);
    const row = requests?.find(isMeant);
    return row && { ...row, askedAt };
  };
  const page = findPage(list, isMeant);
  const found = await load(page);
  if (found) return found;
  // Others have filed or decided requests, which moves the rest by a page. A report that was sent
  // again is on the first one.
  const others = [page - 1, page + 1, 1].filter((one) => one > 0 && one !== page);
  const rows = await Promise.all([...new Set(others)].map(load));
  return rows.find((row) => row !== undefined);
}

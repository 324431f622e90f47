import type { Query, QueryClient } from '@tanstack/react-query';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { EVERY_KIND } from './EVERY_KIND';
import { fetchRequestsPage } from './fetchRequestsPage';
import { findListedRow } from './findListedRequest';
import { ROWS_PER_PAGE } from './getRequestListQuery';
import { findLists, getAskedAt, type RequestPages, readKey } from './refreshRequestLists';
import { getRequestRows } from './useRequestsInfiniteQuery';

const getData = ({ state }: Query) => state.data as RequestPages | undefined;
const getPages = (list: Query) => getData(list)?.pages ?? [];

/**
 * Looks for a row on the page that probably has it. In a long list that is not always the one with
 * which the client has loaded it: decided requests leave the list, and later ones move up.
 */
async function readPage(
  list: Query,
  isMeant: (row: RequestApprovalItem) => boolean,
): Promise<RequestApprovalItem | undefined> {
  const pages = getPages(list);
  const above = pages.slice(
    0,
    pages.findIndex(({ requests }) => requests?.some(isMeant)),
  );
  const leftOut = above.reduce((sum, page) => sum + (page.leftOut ?? 0), 0);
  const place = getRequestRows(getData(list)).findIndex(isMeant) + leftOut;
  const page = Math.floor(place / ROWS_PER_PAGE) + 1;
  // A refusal must not lead the person away from the screen.
  const meta = { isUnasked: true };
  const { requests, askedAt } = await fetchRequestsPage(page, ...readKey(list), meta);
  const row = requests?.find(isMeant);
  return row && { ...row, askedAt };
}

/**
 * Finds the newest record of a listed request. A copy that the client requested more than `freshFor`
 * ms ago is requested again. Undefined when the service doesn't list it any more.
 * `isDecided` is asked before all pages are read.
 */
export async function readRow(
  queryClient: QueryClient,
  isMeant: (row: RequestApprovalItem) => boolean,
  freshFor: number,
  isDecided: () => Promise<boolean> = async () => false,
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

  const found = newest && (await readPage(newest.list, isMeant));
  if (found) return found;
  // Only a request that still waits is worth reading all pages.
  if (await isDecided()) return undefined;
  // Others have filed or decided requests, which moves the rest to other pages.
  return findListedRow(isMeant, { params: EVERY_KIND }, { isTeam: true, isPending: true });
}

import type { InfiniteData, Query, QueryClient, QueryKey } from '@tanstack/react-query';
import { restartLists, waitForFetch } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import type { RequestDetails } from '../RequestDetails';
import { fetchRequestsPage, type RequestApprovalsPage } from './fetchRequestsPage';
import type { RequestListFilters } from './getRequestListQuery';

export type RequestPages = InfiniteData<RequestApprovalsPage, number>;

/** Below this a list is loaded anew as a whole. */
const FEW_PAGES = 3;

const { allMyRequests, allTeamRequests } = QueryKeys.requests;

const findLists = (queryClient: QueryClient) =>
  [allMyRequests(), allTeamRequests()].flatMap((queryKey) =>
    queryClient.getQueryCache().findAll({ queryKey }),
  );

/** The key names what the list asks for. */
function readKey({ queryKey }: Query) {
  const [, kind, filters, isPending] = queryKey;
  const isTeam = kind === allTeamRequests()[1];
  return [filters as RequestListFilters, { isTeam, isPending: isPending === true }] as const;
}

/**
 * Loads anew the page that shows a request, and the last one: what a decision takes out of a list
 * moves all later rows up by one, so the next page would begin one row too late.
 */
async function refreshPages(
  queryClient: QueryClient,
  list: Query,
  isMeant: (row: RequestApprovalItem) => boolean,
): Promise<void> {
  const { pages, pageParams } = list.state.data as RequestPages;
  const shown = pages.findIndex(({ requests }) => requests?.some(isMeant));
  if (shown < 0) return;
  const last = pages.length - 1;
  const load = (place: number) => fetchRequestsPage(pageParams[place] ?? 1, ...readKey(list));
  const [page, end] = await Promise.all([load(shown), shown < last ? load(last) : undefined]);
  // A page that is on its way comes with the rows that stood there when it was asked for.
  await waitForFetch(list);
  queryClient.setQueryData<RequestPages>(
    list.queryKey,
    (data) =>
      data && {
        ...data,
        pages: data.pages.map((old, place) => {
          if (place === shown) return page;
          // Its old rows stay: the first of them now belongs to a page that isn't reloaded.
          if (place !== last || !end) return old;
          return { ...end, requests: [...(old.requests ?? []), ...(end.requests ?? [])] };
        }),
      },
  );
}

/** After a decision every list shows it. A long list on screen stays where it is, and is fast. */
export async function refreshRequestLists(
  queryClient: QueryClient,
  isMeant: (row: RequestApprovalItem) => boolean,
): Promise<void> {
  await Promise.all(
    findLists(queryClient).map(async (list) => {
      const count = (list.state.data as RequestPages | undefined)?.pages.length ?? 0;
      if (list.isActive() && count > FEW_PAGES) {
        // The decision stands all the same; the list's own log tells of the failure.
        await refreshPages(queryClient, list, isMeant).catch(() => {});
      } else await queryClient.invalidateQueries({ queryKey: list.queryKey, exact: true });
    }),
  );
}

const isPending = (status: string | null | undefined) => status?.toLowerCase() === 'pending';

/** Lists that still offer a request for a decision, which somebody else has taken, are loaded anew. */
export async function refreshOutdatedLists(
  queryClient: QueryClient,
  { id, status }: RequestDetails,
): Promise<void> {
  if (!id || !status || isPending(status)) return;
  const isOutdated = (row: RequestApprovalItem) => row.request?.id === id && isPending(row.status);
  const isAnyOutdated = findLists(queryClient).some(({ state }) => {
    const isReloaded = state.isInvalidated || state.fetchStatus !== 'idle';
    const pages = (state.data as RequestPages | undefined)?.pages;
    return !isReloaded && pages?.some(({ requests }) => requests?.some(isOutdated));
  });
  if (isAnyOutdated) await refreshRequestLists(queryClient, isOutdated);
}

/** Begins lists anew, where a new request stands. */
export const restartRequestLists = (
  queryClient: QueryClient,
  queryKey: QueryKey = QueryKeys.requests.all(),
) => restartLists(queryClient, queryKey);

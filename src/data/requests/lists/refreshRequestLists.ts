import type { InfiniteData, Query, QueryClient } from '@tanstack/react-query';
import { restartLists, waitForFetch } from '@/core/query/pages';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import type { RequestDetails } from '../RequestDetails';
import { fetchRequestsPage, type RequestApprovalsPage } from './fetchRequestsPage';
import type { RequestListFilters } from './getRequestListQuery';

export type RequestPages = InfiniteData<RequestApprovalsPage, number>;

/** Lists with at most so many pages are reloaded as a whole. */
const FEW_PAGES = 3;

const { allMyRequests, allTeamRequests } = QueryKeys.requests;

export const findLists = (queryClient: QueryClient) =>
  [allMyRequests(), allTeamRequests()].flatMap((queryKey) =>
    queryClient.getQueryCache().findAll({ queryKey }),
  );

/** Reads the filters and the scope of a list from its query key. */
export function readKey({ queryKey }: Query) {
  const [, kind, filters, isPending] = queryKey;
  const isTeam = kind === allTeamRequests()[1];
  return [filters as RequestListFilters, { isTeam, isPending: isPending === true }] as const;
}

/** The rows of all loaded pages, some of them possibly twice. */
export const getRows = ({ state }: Query): RequestApprovalItem[] =>
  (state.data as RequestPages | undefined)?.pages.flatMap(({ requests }) => requests ?? []) ?? [];

/** When the client requested a row. */
export const getAskedAt = (page: RequestApprovalsPage, row: RequestApprovalItem): number =>
  row.askedAt ?? page.askedAt ?? 0;

/**
 * Reloads the page that contains a request, and the last page. When a decided request disappears
 * from the list, all later rows move up by one, and the next page to load would miss a row. The other
 * old rows of both pages stay: they may belong to a page that isn't reloaded.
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
  const load = (place: number) =>
    fetchRequestsPage(pageParams[place] ?? 1, ...readKey(list), { isUnasked: true });
  const [page, end] = await Promise.all([load(shown), shown < last ? load(last) : undefined]);
  // A page that is being loaded still contains the old rows, so it has to arrive before the new
  // data is stored.
  await waitForFetch(list);
  const getOthers = (old: RequestApprovalsPage, { requests = [] }: RequestApprovalsPage) => {
    const ids = new Set(requests.map(({ id }) => id));
    return (old.requests ?? [])
      .filter((row) => !ids.has(row.id) && !isMeant(row))
      .map((row) => ({ ...row, askedAt: getAskedAt(old, row) }));
  };
  const without = (old: RequestApprovalsPage) =>
    old.requests?.some(isMeant)
      ? { ...old, requests: old.requests.filter((row) => !isMeant(row)) }
      : old;
  queryClient.setQueryData<RequestPages>(
    list.queryKey,
    (data) =>
      data && {
        ...data,
        pages: data.pages.map((old, place) => {
          if (place === shown) {
            return { ...page, requests: [...(page.requests ?? []), ...getOthers(old, page)] };
          }
          if (place !== last || !end) return without(old);
          return { ...end, requests: [...getOthers(old, end), ...(end.requests ?? [])] };
        }),
      },
  );
}

/**
 * Updates every list after a decision. A long list on screen reloads only two of its pages, which
 * is fast and keeps its position.
 */
export async function refreshRequestLists(
  queryClient: QueryClient,
  isMeant: (row: RequestApprovalItem) => boolean,
): Promise<void> {
  await Promise.all(
    findLists(queryClient).map(async (list) => {
      const count = (list.state.data as RequestPages | undefined)?.pages.length ?? 0;
      if (list.isActive() && count > FEW_PAGES) {
        // The decision was made all the same, and the failed request has already been logged.
        await refreshPages(queryClient, list, isMeant).catch(() => {});
      } else await queryClient.invalidateQueries({ queryKey: list.queryKey, exact: true });
    }),
  );
}

const isPending = (status: string | null | undefined) => status?.toLowerCase() === 'pending';

/** Reloads lists that still show a request as pending although somebody else has decided on it. */
export async function refreshOutdatedLists(
  queryClient: QueryClient,
  status: RequestDetails['status'],
  isMeant: (row: RequestApprovalItem) => boolean,
): Promise<void> {
  if (!status || isPending(status)) return;
  const isOutdated = (row: RequestApprovalItem) => isMeant(row) && isPending(row.status);
  const isAnyOutdated = findLists(queryClient).some((list) => {
    const { state } = list;
    const isReloaded = state.isInvalidated || state.fetchStatus !== 'idle';
    return !isReloaded && getRows(list).some(isOutdated);
  });
  if (isAnyOutdated) await refreshRequestLists(queryClient, isOutdated);
}

/** Reloads lists from their first page, where new requests appear. */
export const restartRequestLists = (queryClient: QueryClient) =>
  restartLists(queryClient, QueryKeys.requests.all());

import {
  infiniteQueryOptions,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { usePagedQuery } from '@/core/query/usePagedQuery';
import { getUniqueRows } from '@/utils/collections';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { fetchRequestsPage, type RequestApprovalsPage } from './fetchRequestsPage';
import type { RequestListFilters } from './getRequestListQuery';
import type { RequestPages } from './refreshRequestLists';
import { useReportedRequests } from './useReportedRequests';

type Options<Data> = Partial<
  UseInfiniteQueryOptions<RequestApprovalsPage, Error, Data, QueryKey, number>
>;

/** Identifies a row by its approval, or by its request when it needs no approval. */
export const getRequestRowKey = ({ id, request }: RequestApprovalItem): string =>
  String(id ?? `request ${request?.id}`);

/**
 * The rows of all loaded pages, without duplicates: new and decided requests move rows from one
 * page to the next.
 */
export const getRequestRows = (data: RequestPages | undefined): RequestApprovalItem[] =>
  getUniqueRows(data?.pages.flatMap(({ requests = [] }) => requests) ?? [], getRequestRowKey);

type Whose = { isTeam: boolean; isPending?: boolean };

export function getRequestListOptions(
  filters: RequestListFilters,
  { isTeam, isPending = false }: Whose,
) {
  const { requests } = QueryKeys;
  return infiniteQueryOptions({
    queryKey: (isTeam
      ? requests.teamRequests(filters, isPending)
      : requests.myRequests(filters)) as QueryKey,
    queryFn: ({ pageParam, meta }) =>
      fetchRequestsPage(pageParam, filters, { isTeam, isPending }, meta),
    initialPageParam: 1,
    getNextPageParam: ({ pagination }: RequestApprovalsPage) => pagination.next_page || undefined,
    staleTime: HALF_AN_HOUR,
  });
}

/** A list of requests, page by page: the viewer's own, or those of a team. */
export function useRequestsInfiniteQuery<Data = RequestApprovalItem[]>(
  filters: RequestListFilters,
  isEnabled = true,
  isTeam = false,
  isPending = false,
  options: Options<Data> = {},
) {
  const list = getRequestListOptions(filters, { isTeam, isPending });
  // Before the query's own reloads, which then join this one.
  useReportedRequests(list.queryKey);
  return usePagedQuery<RequestApprovalsPage, Data>({
    ...list,
    select: getRequestRows as (data: RequestPages) => Data,
    ...options,
    enabled: isEnabled && options.enabled !== false,
  });
}

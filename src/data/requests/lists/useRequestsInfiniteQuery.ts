import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { fetchRequestsPage, type RequestApprovalsPage } from './fetchRequestsPage';
import type { RequestListFilters } from './getRequestListQuery';

type Pages = InfiniteData<RequestApprovalsPage, number>;
type Options<Data> = Partial<
  UseInfiniteQueryOptions<RequestApprovalsPage, Error, Data, QueryKey, number>
>;

/** The rows of every page that has been loaded. */
export const getRequestRows = (data: Pages | undefined): RequestApprovalItem[] =>
  data?.pages.flatMap(({ requests }) => requests ?? []) ?? [];

/** A list of requests, loaded page by page: one's own, or those of a team. */
export function useRequestsInfiniteQuery<Data = RequestApprovalItem[]>(
  filters: RequestListFilters,
  isEnabled = true,
  isTeam = false,
  isPending = false,
  options: Options<Data> = {},
) {
  const { requests } = QueryKeys;
  return useInfiniteQuery<RequestApprovalsPage, Error, Data, QueryKey, number>({
    queryKey: isTeam ? requests.teamRequests(filters, isPending) : requests.myRequests(filters),
    queryFn: ({ pageParam }) => fetchRequestsPage(pageParam, filters, { isTeam, isPending }),
    initialPageParam: 1,
    getNextPageParam: ({ pagination }) => pagination.next_page || undefined,
    staleTime: 1_800_000,
    select: getRequestRows as (data: Pages) => Data,
    ...options,
    enabled: isEnabled && options.enabled !== false,
  });
}

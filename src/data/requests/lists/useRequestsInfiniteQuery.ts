import {
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { fetchRequestsPage, type RequestApprovalsPage } from './fetchRequestsPage';
import type { RequestListFilters } from './getRequestListQuery';
import { keepFirstPage, type RequestPages } from './refreshRequestLists';

type Options<Data> = Partial<
  UseInfiniteQueryOptions<RequestApprovalsPage, Error, Data, QueryKey, number>
>;

/** A list knows a row by its approval, or by its request when nothing has to be approved. */
export const getRequestRowKey = ({ id, request }: RequestApprovalItem): string =>
  String(id ?? `request ${request?.id}`);

/**
 * The rows of every page that has been loaded, each once: what is filed or decided meanwhile moves
 * rows from one page to the next.
 */
export function getRequestRows(data: RequestPages | undefined): RequestApprovalItem[] {
  const rows = new Map<string, RequestApprovalItem>();
  for (const { requests = [] } of data?.pages ?? []) {
    for (const row of requests) {
      const key = getRequestRowKey(row);
      if (!rows.has(key)) rows.set(key, row);
    }
  }
  return [...rows.values()];
}

/** A list of requests, loaded page by page: one's own, or those of a team. */
export function useRequestsInfiniteQuery<Data = RequestApprovalItem[]>(
  filters: RequestListFilters,
  isEnabled = true,
  isTeam = false,
  isPending = false,
  options: Options<Data> = {},
) {
  const { requests } = QueryKeys;
  const queryClient = useQueryClient();
  const queryKey = isTeam
    ? requests.teamRequests(filters, isPending)
    : requests.myRequests(filters);
  const query = useInfiniteQuery<RequestApprovalsPage, Error, Data, QueryKey, number>({
    queryKey,
    queryFn: ({ pageParam }) => fetchRequestsPage(pageParam, filters, { isTeam, isPending }),
    initialPageParam: 1,
    getNextPageParam: ({ pagination }) => pagination.next_page || undefined,
    staleTime: 1_800_000,
    select: getRequestRows as (data: RequestPages) => Data,
    ...options,
    enabled: isEnabled && options.enabled !== false,
  });
  const refetch: typeof query.refetch = (how) => {
    keepFirstPage(queryClient, queryKey);
    return query.refetch(how);
  };
  return { ...query, refetch };
}

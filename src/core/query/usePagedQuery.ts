import {
  type DefaultError,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { reloadFirstPage, waitForReload } from './pages';
import { useOutdatedReload } from './useOutdatedReload';

/**
 * An infinite query. `refetch` only reloads the first page. `fetchNextPage` waits for a running
 * reload, because it would cancel it otherwise.
 */
export function usePagedQuery<
  Page,
  Data = InfiniteData<Page, number>,
  Key extends QueryKey = QueryKey,
  PageParam = number,
>(options: UseInfiniteQueryOptions<Page, DefaultError, Data, Key, PageParam>) {
  const queryClient = useQueryClient();
  const query = useInfiniteQuery(options);
  useOutdatedReload(options.queryKey);
  const find = () => queryClient.getQueryCache().find({ queryKey: options.queryKey, exact: true });
  return {
    ...query,
    refetch: async () => {
      const list = find();
      return list ? reloadFirstPage(list) : { error: null };
    },
    fetchNextPage: async () => {
      const list = find();
      if (!list) return;
      await waitForReload(list);
      // The list may have been closed meanwhile, or the person may have signed out.
      if (list.isActive()) await query.fetchNextPage({ cancelRefetch: false });
    },
  };
}

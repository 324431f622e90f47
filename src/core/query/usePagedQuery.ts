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
 * A list that is loaded page by page. `refetch` reloads its first page alone; the next page waits
 * for a reload that is running, which it would cancel otherwise.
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
      // Nobody may look at it any more, or the person may have signed out.
      if (list.isActive()) await query.fetchNextPage({ cancelRefetch: false });
    },
  };
}

import {
  type InfiniteData,
  isCancelledError,
  type Query,
  type QueryClient,
  type QueryFilters,
  type QueryKey,
} from '@tanstack/react-query';

const isPaged = ({ queryType }: Query) => queryType === 'infinite';

const isFetching = ({ state }: Query) => state.fetchStatus === 'fetching';
const isReloading = (list: Query) => isFetching(list) && !list.state.fetchMeta?.fetchMore;

/** Resolves when no request for the list is running, even if the last one failed. */
export async function waitForFetch(list: Query, isMeant = isFetching): Promise<void> {
  // Without options, `fetch` returns the promise of the running request.
  while (isMeant(list)) await list.fetch().catch(() => {});
}

/** Waits only for reloads, because loading the next page would cancel them. */
export const waitForReload = (list: Query) => waitForFetch(list, isReloading);

/**
 * Reloads the first page of a list and then removes the others. After an error all pages stay, and
 * the error is returned.
 */
export async function reloadFirstPage(list: Query): Promise<{ error: unknown }> {
  const { options } = list;
  const reload = list.fetch({ ...options, pages: 1 } as typeof options, { cancelRefetch: true });
  // Without `pages: 1`, so that later reloads fetch all pages again.
  list.setOptions(options);
  try {
    await reload;
    return { error: null };
  } catch (error) {
    return { error: isCancelledError(error) ? null : error };
  }
}

/**
 * Reduces a list that is not on screen to its first page, so that the next reload doesn't fetch all
 * pages that were ever loaded.
 */
export function keepFirstPage(queryClient: QueryClient, queryKey: QueryKey): void {
  const updatedAt = queryClient.getQueryState(queryKey)?.dataUpdatedAt;
  queryClient.setQueryData<InfiniteData<unknown>>(
    queryKey,
    (data) => data && { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) },
    // Keeps the age of the data, because it wasn't loaded again.
    { updatedAt },
  );
}

/**
 * Invalidates all queries under a key and removes the rows of its lists. For a list that is opened
 * to show a new row: it shows placeholders instead of the old rows without it.
 */
export async function emptyLists(queryClient: QueryClient, queryKey: QueryKey): Promise<void> {
  await Promise.all([
    queryClient.resetQueries({ queryKey, predicate: isPaged }),
    queryClient.invalidateQueries({ queryKey, predicate: (query) => !isPaged(query) }),
  ]);
}

/** Invalidates the lists under a key that were loaded before `time`. */
export const outdateLists = (queryClient: QueryClient, queryKey: QueryKey, time: number) =>
  queryClient.invalidateQueries({
    queryKey,
    predicate: (query) =>
      isPaged(query) && query.state.data !== undefined && query.state.dataUpdatedAt < time,
  });

/**
 * Invalidates all queries under a key, or only those with a `fetchStatus`. Its lists are reloaded from
 * their first page.
 */
export async function restartLists(
  queryClient: QueryClient,
  queryKey: QueryKey,
  fetchStatus?: QueryFilters['fetchStatus'],
): Promise<void> {
  const meant = { queryKey, fetchStatus };
  const lists = queryClient.getQueryCache().findAll({ ...meant, predicate: isPaged });
  const shown = lists.filter((list) => list.isActive());
  for (const list of lists) {
    if (shown.includes(list)) list.invalidate();
    else keepFirstPage(queryClient, list.queryKey);
  }
  await Promise.all([
    queryClient.invalidateQueries({ ...meant, predicate: (query) => !shown.includes(query) }),
    ...shown.map(reloadFirstPage),
  ]);
}

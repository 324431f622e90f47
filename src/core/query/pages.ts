import {
  type InfiniteData,
  isCancelledError,
  type Query,
  type QueryClient,
  type QueryKey,
} from '@tanstack/react-query';

const isPaged = ({ queryType }: Query) => queryType === 'infinite';

const isFetching = ({ state }: Query) => state.fetchStatus === 'fetching';
const isReloading = (list: Query) => isFetching(list) && !list.state.fetchMeta?.fetchMore;

/** Resolves when nothing is on its way for the list any more, however that ended. */
export async function waitForFetch(list: Query, isMeant = isFetching): Promise<void> {
  // Without options `fetch` joins what is running.
  while (isMeant(list)) await list.fetch().catch(() => {});
}

/** The same for reloads alone, which asking for the next page would cancel. */
export const waitForReload = (list: Query) => waitForFetch(list, isReloading);

/**
 * Reloads a list from its first page; the pages below it go once that has come. A failure leaves
 * all rows where they are, and is the answer.
 */
export async function reloadFirstPage(list: Query): Promise<{ error: unknown }> {
  const { options } = list;
  const reload = list.fetch({ ...options, pages: 1 } as typeof options, { cancelRefetch: true });
  // Later reloads bring all pages again.
  list.setOptions(options);
  try {
    await reload;
    return { error: null };
  } catch (error) {
    return { error: isCancelledError(error) ? null : error };
  }
}

/** Cuts a list that nobody looks at, so that it doesn't reload all that was ever scrolled through. */
export function keepFirstPage(queryClient: QueryClient, queryKey: QueryKey): void {
  const updatedAt = queryClient.getQueryState(queryKey)?.dataUpdatedAt;
  queryClient.setQueryData<InfiniteData<unknown>>(
    queryKey,
    (data) => data && { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) },
    // The first page is as old as it was.
    { updatedAt },
  );
}

/**
 * Invalidates everything under a key and drops the rows of its lists: whoever is led there by something
 * new waits for it, instead of looking for it among the old ones.
 */
export async function emptyLists(queryClient: QueryClient, queryKey: QueryKey): Promise<void> {
  await Promise.all([
    queryClient.resetQueries({ queryKey, predicate: isPaged }),
    queryClient.invalidateQueries({ queryKey, predicate: (query) => !isPaged(query) }),
  ]);
}

/** Invalidates everything under a key; its lists start again at their first page. */
export async function restartLists(queryClient: QueryClient, queryKey: QueryKey): Promise<void> {
  const lists = queryClient.getQueryCache().findAll({ queryKey, predicate: isPaged });
  const shown = lists.filter((list) => list.isActive());
  for (const list of lists) {
    if (shown.includes(list)) list.invalidate();
    else keepFirstPage(queryClient, list.queryKey);
  }
  await Promise.all([
    queryClient.invalidateQueries({ queryKey, predicate: (query) => !shown.includes(query) }),
    ...shown.map(reloadFirstPage),
  ]);
}

import { type Query, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { todayDateClock } from '../clock/todayDateClock';
import { useNextVisits } from './visits';

/**
 * Compares with the clock, because the library's timers that mark data as stale are suspended in
 * the background. Data from an earlier day is outdated too, unless its `staleTime` is infinite.
 */
const isOutdated = (query: Query) =>
  query.observers.some(({ options: { staleTime } }) => {
    const freshFor = typeof staleTime === 'function' ? staleTime(query) : staleTime;
    const isOfToday = query.state.dataUpdatedAt >= todayDateClock.getSnapshot().valueOf();
    return query.isStaleByTime(isOfToday || !Number.isFinite(freshFor) ? freshFor : 0);
  });

/**
 * For each query, the number of the return for which it was last refetched. Several components may
 * show the same query.
 */
const askedAfter = new WeakMap<Query, number>();

/** Refetches a mounted query at each visit if its data is outdated. */
export function useOutdatedReload(queryKey: QueryKey): void {
  const queryClient = useQueryClient();
  useNextVisits((returnNumber) => {
    const query = queryClient.getQueryCache().find({ queryKey, exact: true, type: 'active' });
    if (!query || !isOutdated(query)) return;
    // A request that was running when the client went to the background may return old data, so it
    // is cancelled.
    const cancelRefetch = returnNumber !== undefined && askedAfter.get(query) !== returnNumber;
    if (cancelRefetch) askedAfter.set(query, returnNumber);
    // The component that shows the query also shows its error.
    query.fetch(undefined, { cancelRefetch }).catch(() => {});
  });
}

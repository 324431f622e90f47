import { type Query, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { todayDateClock } from '../clock/todayDateClock';
import { useNextVisits } from './visits';

/**
 * By the clock: the timers that mark an answer as stale sleep in the background, and may still be due
 * when somebody returns. Yesterday's answer is outdated, unless it stays fresh for ever.
 */
const isOutdated = (query: Query) =>
  query.observers.some(({ options: { staleTime } }) => {
    const freshFor = typeof staleTime === 'function' ? staleTime(query) : staleTime;
    const isOfToday = query.state.dataUpdatedAt >= todayDateClock.getSnapshot().valueOf();
    return query.isStaleByTime(isOfToday || !Number.isFinite(freshFor) ? freshFor : 0);
  });

/** The client's return for which a query was last asked again: several components may show one query. */
const askedAfter = new WeakMap<Query, number>();

/** Refetches a query on show when a visit finds its answer outdated. */
export function useOutdatedReload(queryKey: QueryKey): void {
  const queryClient = useQueryClient();
  useNextVisits((returnNumber) => {
    const query = queryClient.getQueryCache().find({ queryKey, exact: true, type: 'active' });
    if (!query || !isOutdated(query)) return;
    // What was on its way when the client was left may tell how things stood then.
    const cancelRefetch = returnNumber !== undefined && askedAfter.get(query) !== returnNumber;
    if (cancelRefetch) askedAfter.set(query, returnNumber);
    // Whoever shows the query says the failure.
    query.fetch(undefined, { cancelRefetch }).catch(() => {});
  });
}

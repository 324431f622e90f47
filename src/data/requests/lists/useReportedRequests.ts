import {
  hashKey,
  type QueryClient,
  type QueryFilters,
  type QueryKey,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStay } from '@/core/query/useStay';
import { useNextVisits } from '@/core/query/visits';
import { createPersonalStore } from '@/core/session/createPersonalStore';

/** Lists of requests know when they were asked for, those of expenses don't. */
type Pages = { pages: { askedAt?: number }[] };

/** When a push message last reported a new or changed request. */
export const useRequestReports = createPersonalStore(() => ({ reportedAt: 0 }));

export const noteReportedRequest = () => useRequestReports.setState({ reportedAt: Date.now() });

/**
 * Empties lists that are older than the last report, so that placeholders are shown until their first
 * page is loaded. Returns whether there were any.
 */
export function emptyReportedLists(queryClient: QueryClient, lists: QueryFilters): boolean {
  const { reportedAt } = useRequestReports.getState();
  const outdated = queryClient
    .getQueryCache()
    .findAll(lists)
    .filter(({ state }) => {
      const [first] = (state.data as Pages | undefined)?.pages ?? [];
      return first && (first.askedAt ?? state.dataUpdatedAt) < reportedAt;
    });
  for (const { queryKey } of outdated) void queryClient.resetQueries({ queryKey, exact: true });
  return outdated.length > 0;
}

/** Renews a reported list only at the start of a stay: no row moves while somebody is reading. */
export function useReportedRequests(queryKey: QueryKey): void {
  const queryClient = useQueryClient();
  const renew = useEffectEvent(() => {
    emptyReportedLists(queryClient, { queryKey, exact: true });
  });
  const question = hashKey(queryKey);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other filters show another list
  useEffect(() => renew(), [question]);

  const hasLeft = useRef(false);
  const isThere = useStay(() => {
    hasLeft.current = !isThere();
  });
  useNextVisits(() => {
    if (hasLeft.current) renew();
    hasLeft.current = false;
  });
}

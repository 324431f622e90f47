import { hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStay } from '@/core/query/useStay';
import { useNextVisits } from '@/core/query/visits';
import { createPersonalStore } from '@/core/session/createPersonalStore';
import type { RequestPages } from './refreshRequestLists';

/** When a push message last reported a new or changed request. */
export const useRequestReports = createPersonalStore(() => ({ reportedAt: 0 }));

export const noteReportedRequest = () => useRequestReports.setState({ reportedAt: Date.now() });

/**
 * Empties a list that is older than the last report, so that placeholders are shown until its first
 * page is loaded. Only at the start of a stay: no row moves while somebody is reading.
 */
export function useReportedRequests(queryKey: QueryKey): void {
  const queryClient = useQueryClient();
  const renew = useEffectEvent(() => {
    const [first] = queryClient.getQueryData<RequestPages>(queryKey)?.pages ?? [];
    if (!first || (first.askedAt ?? 0) >= useRequestReports.getState().reportedAt) return;
    void queryClient.resetQueries({ queryKey, exact: true });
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

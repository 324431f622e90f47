import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import { queryClient } from '@/core/query/queryClient';
import { useVisitAnswer } from '@/core/query/useVisitAnswer';
import { isSameRecord, RECENT } from '@/data/requests/isSameRecord';
import { refreshOutdatedLists } from '@/data/requests/lists/refreshRequestLists';
import type { OpenedRequest } from '@/data/requests/navigateToRequestDetailsScreen';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { OpenRequest } from './OpenRequestContext';
import { getRequestView } from './requestViews';

export type Opening = {
  requestId: number;
  /** The employee whom the request is about. The default is the signed-in user. */
  employeeId: number | undefined;
  requestType: string | undefined;
  openedWith?: OpenedRequest;
  isFromTeamList?: boolean;
  commentSentAt?: number;
};

/**
 * Loads a request again at each visit, because somebody may have changed it or decided on it.
 * Meanwhile the cached request is shown, but decisions on it are disabled.
 */
export function useOpenedRequest(opening: Opening) {
  const { requestId, requestType, openedWith, isFromTeamList = false, commentSentAt } = opening;
  const userId = useCurrentUser((user) => user?.id);
  const requestParams = {
    request_id: requestId,
    employee_id: opening.employeeId ?? userId ?? 0,
  };
  const unsentChange = useRef<() => Promise<boolean>>(undefined);
  const query = useRequestDetailsQuery(
    { ...requestParams, request_type: openedWith?.request_type },
    { staleTime: 0, kind: requestType },
  );
  const { error, isFetching, isFetchedAfterMount, refetch } = query;
  const { isAwaited, hasFailed } = useVisitAnswer(query, requestId);
  const [isViewAwaited, setIsViewAwaited] = useState(false);
  // The cache may hold a request of another kind with the same id.
  const isMeant = isFetchedAfterMount || !requestType || query.data?.request_type === requestType;
  const data = isMeant ? query.data : undefined;

  useEffect(() => {
    // Loads the kind's code in parallel with the request. The lazy view reports a failure itself.
    if (requestType)
      getRequestView(requestType)
        .View.preload()
        .catch(() => {});
  }, [requestType]);

  const compareWithLists = useEffectEvent(() => {
    if (data) void refreshOutdatedLists(queryClient, data);
  });
  useEffect(() => {
    // Only the first response is compared with the lists: after a decision on this screen, they are
    // reloaded anyway.
    if (isFetchedAfterMount) compareWithLists();
  }, [isFetchedAfterMount]);

  async function isCurrent() {
    if (Date.now() - query.dataUpdatedAt < RECENT) return true;
    const fresh = await refetch();
    if (fresh.error) throw fresh.error;
    return isSameRecord(fresh.data, data);
  }

  const isKnown = Boolean(data?.id);
  useReloadFailure(error, isKnown);

  const request: OpenRequest | undefined = data?.id
    ? {
        details: { ...data, request_type: data.request_type || requestType },
        requestParams,
        employeeId: data.employee?.id ?? requestParams.employee_id,
        openedWith,
        isFromTeamList,
        commentSentAt,
        isAwaited: isAwaited || isViewAwaited,
        setIsViewAwaited,
        hasFailed,
        isFetching,
        unsentChange,
        refetch,
        isCurrent,
      }
    : undefined;
  return { request, error, isFetching, refetch };
}

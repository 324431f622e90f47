import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import { queryClient } from '@/core/query/queryClient';
import { useVisitAnswer } from '@/core/query/useVisitAnswer';
import { updateRow } from '@/data/requests/lists/checkRow';
import { refreshOutdatedLists } from '@/data/requests/lists/refreshRequestLists';
import type { OpenedRequest } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { offerCheck } from '../workflow/openChecks';
import type { Standing } from '../workflow/useChangeCheck';
import { useReadRecords } from '../workflow/useReadRecords';
import type { OpenRequest, ViewState } from './OpenRequestContext';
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

/** Whether the request waits for this person, or for somebody on whose behalf they may approve. */
function canDecide(record: unknown): boolean {
  const { can_take_action, approvals } = (record ?? {}) as RequestDetails;
  return Boolean(can_take_action || approvals?.some(({ can_bypass }) => can_bypass));
}

/**
 * Loads a request again at each visit, because somebody may have changed it or decided on it.
 * Meanwhile the cached request is shown, but decisions on it are disabled.
 */
export function useOpenedRequest(opening: Opening) {
  const { requestId, requestType, openedWith, isFromTeamList = false, commentSentAt } = opening;
  const { t } = useTranslation();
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
  const { visit, isAwaited, hasFailed } = useVisitAnswer(query, requestId);
  const [viewState, setViewState] = useState<ViewState>('complete');
  const [saidChanges, setSaidChanges] = useState(0);
  const countSaidChange = () => setSaidChanges((count) => count + 1);
  function sayChange() {
    if (!canDecide(query.data)) return;
    Toast.info({ title: t('label.request_has_changed') });
    countSaidChange();
  }
  const { findChange, acceptOwn } = useReadRecords([query], {
    requestId,
    visit,
    isAwaited,
    onReturn: ({ read }) => canDecide(read[0]) && sayChange(),
  });
  const haveAmountsChanged = useRef<() => Promise<boolean>>(undefined);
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
    if (!data) return;
    const isMeant = (row: RequestApprovalItem) => row.request?.id === requestId;
    // However recent the row is, the request was loaded after it.
    void updateRow(queryClient, isMeant, { userId, details: data, freshFor: 0 });
    void refreshOutdatedLists(queryClient, data.status, isMeant);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: at each visit, and after each change
  useEffect(() => {
    if (!isAwaited) compareWithLists();
  }, [isAwaited, visit, data]);

  async function getStanding(isApproval: boolean): Promise<Standing> {
    const amounts = haveAmountsChanged.current?.().catch((failure) => {
      // Amounts that can't be loaded must not keep anybody from rejecting.
      if (isApproval) throw failure;
      return false;
    });
    const [change, isOtherAmount] = await Promise.all([findChange(), amounts]);
    if (change && canDecide(change.read[0]) && !canDecide(change.fresh[0])) return 'decided';
    return !change && !isOtherAmount;
  }

  const getReasonStanding = useEffectEvent(() => getStanding(false));
  const kind = data?.request_type || requestType;
  useEffect(() => offerCheck(kind, requestId, () => getReasonStanding()), [kind, requestId]);

  const isKnown = Boolean(data?.id);
  useReloadFailure(error, isKnown);

  const request: OpenRequest | undefined = data?.id
    ? {
        details: { ...data, request_type: kind },
        requestParams,
        employeeId: data.employee?.id ?? requestParams.employee_id,
        openedWith,
        isFromTeamList,
        commentSentAt,
        isAwaited: isAwaited || viewState === 'awaited',
        isIncomplete: viewState === 'incomplete',
        setViewState,
        visit,
        hasFailed,
        isFetching,
        unsentChange,
        refetch,
        getStanding,
        haveAmountsChanged,
        acceptOwn,
        saidChanges,
        countSaidChange,
        sayChange,
      }
    : undefined;
  return { request, error, isFetching, refetch };
}

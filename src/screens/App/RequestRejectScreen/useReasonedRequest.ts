import { useEffect, useEffectEvent } from 'react';
import type { RequestRejectRouteParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { queryClient } from '@/core/query/queryClient';
import { useVisitAnswer } from '@/core/query/useVisitAnswer';
import { refreshOutdatedLists } from '@/data/requests/lists/refreshRequestLists';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';

/** Stands for the query of an expense report: its rejection needs no details of the request. */
const NOT_ASKED = { isError: false, isFetching: false, refetch: async () => {} };

/** Loads the request that is rejected, returned or cancelled, again at each visit. */
export function useReasonedRequest({
  requestId,
  employeeId,
  requestType,
  flow,
  expenseReportId,
}: RequestRejectRouteParams) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const isReport = Boolean(expenseReportId);
  const query = useRequestDetailsQuery(
    { request_id: requestId, employee_id: employeeId },
    { enabled: !isReport, staleTime: ALWAYS_STALE, kind: requestType },
  );
  const { isAwaited, hasFailed } = useVisitAnswer(isReport ? NOT_ASKED : query, requestId);
  // The cache may hold a request of another kind with the same id.
  const isMeant = !isAwaited || !requestType || query.data?.request_type === requestType;
  const data = isMeant ? query.data : undefined;

  const leaveDecided = useEffectEvent(() => {
    if (flow === 'cancellation' || data?.can_take_action !== false) return;
    Toast.info({ description: t('label.request_not_waiting') });
    void refreshOutdatedLists(queryClient, data);
    goBack();
  });
  useEffect(() => {
    if (!isAwaited) leaveDecided();
  }, [isAwaited]);

  return {
    data,
    isAwaited: isAwaited && !hasFailed,
    refetch: query.refetch,
    /** The details for a decision. Tries again if loading has failed; undefined if it fails again. */
    read: async () => {
      if (!hasFailed) return data;
      const answer = await query.refetch();
      return answer.isError ? undefined : answer.data;
    },
  };
}

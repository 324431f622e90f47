import { useEffect, useEffectEvent } from 'react';
import type { RequestRejectRouteParams } from '@/core/navigation/RouteParams';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { queryClient } from '@/core/query/queryClient';
import { useVisitAnswer } from '@/core/query/useVisitAnswer';
import { nameReport, nameRow } from '@/data/requests/decidedNames';
import { updateRow } from '@/data/requests/lists/checkRow';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useRequestDetailsQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useEditExpenseReportData } from '@/data/spend/reportReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { isReportToReview } from '@/data/spend/spendRules';
import { findOpenCheck } from '@/requests/workflow/openChecks';
import { type Standing, useChangeCheck } from '@/requests/workflow/useChangeCheck';
import { useReadRecords } from '@/requests/workflow/useReadRecords';

type Read = { isLoaded: boolean; details?: RequestDetails };

/**
 * Loads the request or expense report that is rejected, returned or cancelled, again at each visit.
 * `leave` is called when it was changed, or when it no longer waits for this person.
 */
export function useReasonedRequest(
  { requestId, employeeId, requestType, flow, expenseReportId }: RequestRejectRouteParams,
  leave: (standing: Exclude<Standing, true>) => void,
) {
  const userId = useCurrentUser((user) => user?.id);
  const isReport = Boolean(expenseReportId);
  const request = useRequestDetailsQuery(
    { request_id: requestId, employee_id: employeeId },
    { enabled: !isReport, staleTime: ALWAYS_STALE, kind: requestType },
  );
  const report = useEditExpenseReportData(expenseReportId);
  const query = isReport ? report : request;
  const { isAwaited, hasFailed } = useVisitAnswer(query, requestId);
  // The cache may hold a request of another kind with the same id.
  const isMeant = !isAwaited || !requestType || request.data?.request_type === requestType;

  // The screen itself shows no values, so what was read before it opened stays valid.
  const { findChange } = useReadRecords([query], {
    requestId,
    visit: String(requestId),
    isAwaited,
    onReturn: () => {},
  });

  function isWaiting(record: unknown): boolean {
    if (!record) return true;
    return isReport
      ? isReportToReview(record as ExpenseReportRecord, userId)
      : (record as RequestDetails).can_take_action !== false;
  }

  async function getStanding(): Promise<Standing> {
    // The screen or row below knows what was read there.
    const checkBelow = findOpenCheck(requestType, requestId);
    const change = checkBelow ? undefined : await findChange();
    if (!isWaiting(change ? change.fresh[0] : query.data)) return 'decided';
    return checkBelow ? checkBelow() : !change;
  }

  const { check, isChecking } = useChangeCheck(getStanding, (standing) => {
    // A report that was sent again is a new request in the lists.
    const isMeant = (row: RequestApprovalItem) =>
      expenseReportId
        ? nameRow(row) === nameReport(expenseReportId)
        : row.request?.id === requestId;
    void updateRow(queryClient, isMeant, { userId, freshFor: 0 });
    leave(standing);
  });

  const checkVisit = useEffectEvent(() => {
    if (flow !== 'cancellation') void check();
  });
  useEffect(() => {
    if (!isAwaited) checkVisit();
  }, [isAwaited]);

  return {
    data: isReport || !isMeant ? undefined : request.data,
    isAwaited: (isAwaited && !hasFailed) || isChecking,
    refetch: query.refetch,
    /** To be called before the decision is sent: nothing is sent if this returns undefined. */
    read: async (): Promise<Read | undefined> => {
      const answer = hasFailed ? await query.refetch() : query;
      if (!answer.data || answer.isError) return { isLoaded: false };
      if (flow !== 'cancellation' && !(await check())) return undefined;
      return { isLoaded: true, details: isReport ? undefined : (answer.data as RequestDetails) };
    },
  };
}

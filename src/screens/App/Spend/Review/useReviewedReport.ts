import { useEffect, useEffectEvent, useRef } from 'react';
import { isMissing } from '@/core/http/ApiFailure';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useVisitAnswer } from '@/core/query/useVisitAnswer';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { updateReportRow } from '@/data/spend/refreshOutdatedReport';
import { reportChanges } from '@/data/spend/reportChanges';
import { useEditExpenseReportData } from '@/data/spend/reportReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { isReportToReview, isSameReport } from '@/data/spend/spendRules';
import { refreshSpendRecords } from '@/data/spend/useSpendWrite';
import { type Standing, useChangeCheck } from '@/requests/workflow/useChangeCheck';
import { getNewest } from '@/requests/workflow/useReadRecords';

/**
 * The report in a sheet for a decision. Loaded at each visit, because it may have been withdrawn
 * and changed since the person read it on the card or page below. If so, that is said before anybody
 * can decide. Closes the sheet when the report no longer waits for this person.
 */
export function useReviewedReport(listed: ExpenseReportRecord, onClose: () => void) {
  const userId = useCurrentUser((user) => user?.id);
  const query = useEditExpenseReportData(listed.id);
  const { isAwaited, hasFailed } = useVisitAnswer(query, listed.id);
  const { data, error, refetch } = query;
  const isDeleted = isMissing(error);
  const isKnown = !isAwaited || isDeleted;
  const isGone = isKnown && !(data && isReportToReview(data, userId));
  /** The report as the person has read it. */
  const read = useRef(listed);

  async function load() {
    if (isDeleted) return undefined;
    return getNewest(query).catch((failure) => {
      if (!isMissing(failure)) throw failure;
    });
  }
  /** For `useChangeCheck`. What has changed counts as read from then on. */
  async function isCurrent(): Promise<Standing> {
    const newest = await load();
    const isWaiting = newest ? isReportToReview(newest, userId) : false;
    if (newest && isWaiting && isSameReport(newest, read.current)) return true;
    if (newest) {
      read.current = newest;
      reportChanges.emit({ record: newest });
    }
    refreshSpendRecords(QueryKeys.expense.editExpenseReport(listed.id));
    void updateReportRow(listed.id, userId);
    return isWaiting ? false : 'decided';
  }

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isGone) close();
  }, [isGone]);
  const { check, isChecking } = useChangeCheck(isCurrent);
  const compare = useEffectEvent(() => void check());
  useEffect(() => {
    // Only for what a visit has found out: the outcome of a decision in this sheet is already
    // shown.
    if (isKnown) compare();
  }, [isKnown]);

  return {
    report: data ?? listed,
    isAwaited: isAwaited || isGone || isChecking,
    failure: hasFailed && !isDeleted ? { error, onRetry: () => void refetch() } : undefined,
    isCurrent,
  };
}

import { useEffect, useEffectEvent } from 'react';
import { ApiFailure } from '@/core/http/ApiFailure';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useVisitAnswer } from '@/core/query/useVisitAnswer';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useEditExpenseReportData } from '@/data/spend/reportReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { isReportToReview } from '@/data/spend/spendRules';
import { refreshSpendRecords } from '@/data/spend/useSpendWrite';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * The report in a sheet for a decision. Loaded at each visit, because it may have been withdrawn
 * and changed since the list was loaded. Closes the sheet when the report no longer waits for this
 * person.
 */
export function useReviewedReport(listed: ExpenseReportRecord, onClose: () => void) {
  const { t } = useTranslation();
  const userId = useCurrentUser((user) => user?.id);
  const query = useEditExpenseReportData(listed.id);
  const { isAwaited, hasFailed } = useVisitAnswer(query, listed.id);
  const { data, error, refetch } = query;
  const isDeleted = error instanceof ApiFailure && error.status === 404 && !error.isForeign;
  const isKnown = !isAwaited || isDeleted;
  const isGone = isKnown && !(data && isReportToReview(data, userId));

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isGone) close();
  }, [isGone]);
  const sayGone = useEffectEvent(() => {
    if (!isGone) return;
    Toast.info({ description: t('spend.communication.report_not_waiting') });
    refreshSpendRecords(QueryKeys.expense.editExpenseReport(listed.id));
  });
  useEffect(() => {
    // Only for what a visit has found out: the outcome of a decision in this sheet is already
    // shown.
    if (isKnown) sayGone();
  }, [isKnown]);

  return {
    report: data ?? listed,
    isAwaited: isAwaited || isGone,
    failure: hasFailed && !isDeleted ? { error, onRetry: () => void refetch() } : undefined,
  };
}

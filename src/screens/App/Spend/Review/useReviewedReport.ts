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
 * What is decided on, read at each visit: since its list was loaded it may have been taken back and changed.
 * The sheet closes once the report waits no longer.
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
    // What a visit finds. After a decision that is taken here, its outcome is said already.
    if (isKnown) sayGone();
  }, [isKnown]);

  return {
    report: data ?? listed,
    isAwaited: isAwaited || isGone,
    failure: hasFailed && !isDeleted ? { error, onRetry: () => void refetch() } : undefined,
  };
}

import { useEffect, useEffectEvent } from 'react';
import { ApiFailure } from '@/core/http/ApiFailure';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useEditExpenseReportData } from '@/data/spend/reportReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { isReportToReview } from '@/data/spend/spendRules';
import { refreshSpendRecords } from '@/data/spend/useSpendWrite';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';

/** What is decided on, read anew: since its list was loaded it may have been taken back and changed. */
export function useReviewedReport(listed: ExpenseReportRecord, onGone: () => void) {
  const { t } = useTranslation();
  const userId = useCurrentUser((user) => user?.id);
  const { data, error, isFetchedAfterMount, refetch } = useEditExpenseReportData(listed.id);
  const isDeleted = error instanceof ApiFailure && error.status === 404 && !error.isForeign;
  const isFresh = isFetchedAfterMount && !error;
  const isGone = isDeleted || (isFresh && !(data && isReportToReview(data, userId)));

  const leave = useEffectEvent(() => {
    if (!isGone) return;
    onGone();
    Toast.info({ description: t('spend.communication.report_not_waiting') });
    refreshSpendRecords(QueryKeys.expense.editExpenseReport(listed.id));
  });
  // Not after each later reading, which follows a decision that is taken here.
  useEffect(() => {
    if (isFresh || isDeleted) leave();
  }, [isFresh, isDeleted]);

  return {
    report: data ?? listed,
    isAwaited: !isFresh || isGone,
    failure: error && !isDeleted ? { error, onRetry: () => void refetch() } : undefined,
  };
}

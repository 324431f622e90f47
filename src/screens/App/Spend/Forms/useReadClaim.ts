/*
 * Polls a claim whose receipt has just been scanned. `isPatient` and `isRead` together decide
 * whether polling goes on, and `isReading` reports the same condition to the caller and runs the
 * timer that ends it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useEditExpenseListData } from '@/data/spend/claimReads';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { OCRStatus } from '@/data/spend/spendStatuses';
import type { SpendId } from '@/data/spend/useSpendWrite';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';

const INTERVAL = 3000;
/**
 * Four intervals of 3000 ms make 12 seconds of waiting before the user is told of a delay.
 */
const PATIENCE = 4 * INTERVAL;

/**
 * One filled field is enough. The status counts too, since a processed receipt may have yielded
 * nothing.
 */
const isRead = (claim: ExpenseClaimRecord | null | undefined) =>
  Boolean(claim?.merchant || claim?.amount || claim?.purchase_date) ||
  claim?.ocr_status === OCRStatus.PROCESSED;

/** A claim; one whose receipt has just been scanned is asked for until the service has read it. */
export function useReadClaim(claimId: SpendId | undefined, isScanned: boolean) {
  const { t } = useTranslation();
  const [isPatient, setIsPatient] = useState(isScanned);
  const query = useEditExpenseListData(claimId, {
    refetchInterval: (claim) => (isPatient && !isRead(claim) ? INTERVAL : false),
  });
  const isReading = isPatient && !isRead(query.data);

  // As an effect event it sees the current `query` and `t` without being a dependency, so a new
  // render doesn't restart the timer.
  const giveUp = useEffectEvent(() => {
    setIsPatient(false);
    void query.refetch();
    Toast.warning({
      title: t('spend.expanse_claim.create_expanse_claim.toast.receipt_delay'),
      description: t(
        'spend.expanse_claim.create_expanse_claim.toast.extract_receipt_error.description',
      ),
    });
  });
  useEffect(() => {
    if (!isReading) return undefined;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isReading]);

  return { ...query, isReading };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useEditExpenseListData } from './claimReads';
import type { ExpenseClaimRecord } from './SpendRecords';
import { OCRStatus } from './spendStatuses';
import { refreshSpendRecords, type SpendId } from './useSpendWrite';

type Claim = ExpenseClaimRecord | null | undefined;

const INTERVAL = 3000;

const isRead = (claim: Claim) =>
  Boolean(claim?.merchant || claim?.amount || claim?.purchase_date) ||
  claim?.ocr_status === OCRStatus.PROCESSED;

/** What stands on its receipt is still to come. */
export const isReceiptAwaited = (claim: Claim) =>
  claim?.ocr_status === OCRStatus.PROCESSING && !isRead(claim);

type Options = {
  /** A list or the camera says so already; otherwise the claim itself tells. */
  isAwaited?: boolean;
  /** How often it is asked for before people are no longer kept waiting. */
  tries?: number;
  onDelay?: () => void;
};

/**
 * A claim. While the service reads its receipt it is asked for again and again, and however that ends,
 * so are the lists that show it.
 */
export function useReceiptReading(
  claimId: SpendId | undefined,
  { isAwaited = false, tries = 4, onDelay }: Options,
) {
  const [isPatient, setIsPatient] = useState(true);
  const isComing = (claim: Claim) =>
    isPatient && (isAwaited ? !isRead(claim) : isReceiptAwaited(claim));
  const query = useEditExpenseListData(claimId, {
    refetchInterval: (claim) => (isComing(claim) ? INTERVAL : false),
  });
  const isReading = isComing(query.data);

  const giveUp = useEffectEvent(() => {
    setIsPatient(false);
    void query.refetch();
    onDelay?.();
  });
  useEffect(() => {
    if (!isReading || !claimId) return undefined;
    const timer = setTimeout(() => giveUp(), tries * INTERVAL);
    return () => {
      clearTimeout(timer);
      refreshSpendRecords(QueryKeys.expense.editExpenseClaims(claimId));
    };
  }, [isReading, claimId, tries]);

  return { ...query, isReading };
}

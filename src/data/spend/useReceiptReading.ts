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

/** Whether the service is still reading the claim's receipt. */
export const isReceiptAwaited = (claim: Claim) =>
  claim?.ocr_status === OCRStatus.PROCESSING && !isRead(claim);

type Options = {
  /**
   * `true` when the caller already knows that the receipt is being read. Otherwise the claim's
   * status decides.
   */
  isAwaited?: boolean;
  /** How often the claim is loaded before the wait ends with `onDelay`. */
  tries?: number;
  onDelay?: () => void;
};

/**
 * Loads a claim, and reloads it while the service is reading its receipt. Afterwards, with or
 * without a result, the lists are reloaded as well.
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

  const giveUp = useEffectEvent(async () => {
    setIsPatient(false);
    // While the phone was put away, nothing was loaded, but the service went on reading.
    const { data } = await query.refetch();
    if (!isRead(data)) onDelay?.();
  });
  useEffect(() => {
    if (!isReading || !claimId) return undefined;
    const timer = setTimeout(() => void giveUp(), tries * INTERVAL);
    return () => {
      clearTimeout(timer);
      refreshSpendRecords(QueryKeys.expense.editExpenseClaims(claimId));
    };
  }, [isReading, claimId, tries]);

  return { ...query, isReading };
}

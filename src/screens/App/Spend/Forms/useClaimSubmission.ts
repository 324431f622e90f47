import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ExpenseClaimFormParams } from '@/core/navigation/RouteParams';
import {
  useCheckCompliance,
  useCreateExpenseClaim,
  useUpdateExpenseClaim,
} from '@/data/spend/claimWrites';
import { useInvokeExpenseClaimOCR } from '@/data/spend/receiptReading';
import type { ComplianceResult, ExpenseClaimPayload } from '@/data/spend/SpendRecords';
import { OCRStatus } from '@/data/spend/spendStatuses';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { t } from '@/i18n/i18n';
import { sayDone } from '../shared/sayDone';
import { useFormExit } from '../shared/useFormExit';
import type { ClaimValues } from './ClaimValues';
import type { Money } from './currencyConversion';
import { getClaimPayload } from './getClaimPayload';

type Checked = { body: ExpenseClaimPayload; result: ComplianceResult };

/** New claims, and those whose receipt has been read, are first held against the spend policy. */
export function useClaimSubmission(
  { claim_id = '', imageUri }: ExpenseClaimFormParams,
  money: Money,
) {
  const sendEvent = useSpendEvent('ExpenseClaimsFormScreen');
  const [checked, setChecked] = useState<Checked>();
  const [isAsking, setIsAsking] = useState(false);

  const outcome = {
    onSuccess: (answer: { message?: string }) => {
      sayDone(answer);
      leave();
    },
    onError: toastFailure,
  };
  const creation = useCreateExpenseClaim(outcome);
  const update = useUpdateExpenseClaim(claim_id, outcome);
  const filing = useInvokeExpenseClaimOCR(claim_id, outcome);
  const { mutate: file } = claim_id ? filing : creation;
  const check = useCheckCompliance({
    onSuccess: ({ data: result = {} }, body) => {
      const isFree = !result.errors?.length && !result.warnings?.length;
      if (isFree && body.expense_report_id) return file(body);
      setChecked({ body, result });
      setIsAsking(true);
    },
    onError: toastFailure,
  });

  const isBusy = [creation, update, filing, check].some((write) => write.isBusy);
  const leave = useFormExit(isBusy);

  async function submit(values: ClaimValues) {
    sendEvent('expense_claim_submit_app');
    const wasRead = Boolean(imageUri) && money.claim?.ocr_status === OCRStatus.PROCESSED;
    try {
      const body = await getClaimPayload(values, money);
      if (claim_id && !wasRead) update.mutate(body);
      else check.mutate(body);
    } catch {
      toastFailure(t('spend.communication.api_failed'));
    }
  }

  return {
    submit,
    isBusy,
    sheet: {
      isVisible: isAsking,
      onClose: () => setIsAsking(false),
      result: checked?.result ?? {},
      isInReport: Boolean(checked?.body.expense_report_id),
      onCreate: () => {
        setIsAsking(false);
        if (checked) file(checked.body);
      },
    },
  };
}

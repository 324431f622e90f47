import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ExpenseClaimFormParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { whenInFront } from '@/core/navigation/whenInFront';
import { endStay } from '@/core/query/useStay';
import { useWrite } from '@/core/query/useWrite';
import {
  nameClaimChange,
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
import type { ClaimValues } from './ClaimValues';
import type { Money } from './currencyConversion';
import { getClaimPayload } from './getClaimPayload';

type Checked = { body: ExpenseClaimPayload; result: ComplianceResult };

/**
 * Sends the claim form. New claims, and those whose receipt has been read, are first checked
 * against the spend policy.
 */
export function useClaimSubmission(
  { claim_id = '', imageUri, report_id }: ExpenseClaimFormParams,
  money: Money,
  { draft, onSaved }: { draft: string; onSaved: () => void },
) {
  const navigation = useAppNavigation();
  const sendEvent = useSpendEvent('ExpenseClaimsFormScreen');
  const [checked, setChecked] = useState<Checked>();
  const [isAsking, setIsAsking] = useState(false);

  // A claim that was started from a report counts as part of it, even when the report was removed
  // in the form.
  const isInReport = (body: ExpenseClaimPayload) => Boolean(report_id || body.expense_report_id);

  const outcome = {
    onSuccess: (answer: { message?: string }) => {
      sayDone(answer);
      onSaved();
      leave(() => {
        navigation.goBack();
        // A report from which claims were removed keeps its rows until then.
        endStay();
      });
    },
    onError: toastFailure,
  };
  const creation = useCreateExpenseClaim(imageUri?.attachment.filename, { ...outcome, draft });
  const update = useUpdateExpenseClaim(claim_id, outcome);
  const filing = useInvokeExpenseClaimOCR(claim_id, outcome);
  const { mutate: file } = claim_id ? filing : creation;
  const check = useCheckCompliance({
    onSuccess: ({ data: result = {} }, body) => {
      // When there are only errors, the claim is sent anyway, and the service explains why it is
      // refused.
      if (!result.warnings?.length && isInReport(body)) return file(body);
      setChecked({ body, result });
      // The sheet would also lie above a screen that was opened during the check.
      whenInFront(navigation, () => setIsAsking(true));
    },
    onError: toastFailure,
  });

  // The stored receipt is downloaded first. Without this lock, a second press in that time would
  // send the claim twice.
  const preparation = useWrite(
    {
      name: nameClaimChange(claim_id),
      send: (values: ClaimValues) => getClaimPayload(values, money),
      changes: [],
    },
    {
      onSuccess: (body) => {
        const wasRead = Boolean(imageUri) && money.claim?.ocr_status === OCRStatus.PROCESSED;
        if (claim_id && !wasRead) void update.mutate(body);
        else void check.mutate(body);
      },
      onError: () => toastFailure(t('spend.communication.api_failed')),
    },
  );

  const writes = [preparation, creation, update, filing, check];
  const isBusy = writes.some((write) => write.isBusy);
  // `isBusy` also covers a deletion, after which the form has to close.
  const leave = useFormExit(writes.some((write) => write.isPending));

  function submit(values: ClaimValues) {
    if (isBusy) return;
    sendEvent('expense_claim_submit_app');
    void preparation.mutate(values);
  }

  return {
    submit,
    isBusy,
    sheet: {
      isVisible: isAsking,
      onClose: () => setIsAsking(false),
      result: checked?.result ?? {},
      isInReport: checked !== undefined && isInReport(checked.body),
      onCreate: () => {
        setIsAsking(false);
        if (checked) file(checked.body);
      },
    },
  };
}

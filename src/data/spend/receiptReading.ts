import { callSpend } from './callSpend';
import { finalizeClaim, nameClaimChange } from './claimWrites';
import type { ExpenseClaimPayload, ExpenseClaimRecord } from './SpendRecords';
import { type SpendId, type SpendWriteOptions, useSpendWrite } from './useSpendWrite';

/** The photo of a receipt; `content` is a data URL. */
export type ReceiptUploadBody = {
  attachment: { content: string; filename: string; content_type: string };
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    uploadedReceipt: ReceiptUploadBody;
  }
}

type UploadAnswer = { expense_claim_ocr?: { expense_claim?: ExpenseClaimRecord } };

/** Creates a claim from the photo of a receipt, which the service then starts to read. */
export const useOcrUpload = (options?: SpendWriteOptions<UploadAnswer, ReceiptUploadBody>) =>
  useSpendWrite<ReceiptUploadBody, UploadAnswer>(
    {
      name: ['ocr-upload'],
      send: (data) => callSpend('POST', '/v3/expense_claims', { data }),
      changes: 'records',
    },
    options,
  );

export const useInvokeExpenseClaimOCR = (
  claimId: SpendId,
  options?: SpendWriteOptions<unknown, ExpenseClaimPayload>,
) =>
  useSpendWrite<ExpenseClaimPayload>(
    {
      name: nameClaimChange(claimId),
      isRepeatable: true,
      send: (data) => finalizeClaim(claimId, data),
      changes: 'records',
    },
    options,
  );

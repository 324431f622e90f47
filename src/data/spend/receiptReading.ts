import { callSpend } from './callSpend';
import { nameClaimChange } from './claimWrites';
import type { ExpenseClaimPayload, ExpenseClaimRecord } from './SpendRecords';
import { type SpendId, type SpendWriteOptions, useSpendWrite } from './useSpendWrite';

/** The photo of a receipt; `content` is a data address. */
export type ReceiptUploadBody = {
  attachment: { content: string; filename: string; content_type: string };
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    uploadedReceipt: ReceiptUploadBody;
  }
}

type UploadAnswer = { expense_claim_ocr?: { expense_claim?: ExpenseClaimRecord } };

/** Makes a claim of a photographed receipt, which the service then begins to read. */
export const useOcrUpload = (options?: SpendWriteOptions<UploadAnswer, ReceiptUploadBody>) =>
  useSpendWrite<ReceiptUploadBody, UploadAnswer>(
    {
      name: ['ocr-upload'],
      send: (data) => callSpend('POST', '/v3/expense_claims', { data }),
      changes: 'records',
    },
    options,
  );

/** Files a claim whose receipt has been read. */
export const useInvokeExpenseClaimOCR = (
  claimId: SpendId,
  options?: SpendWriteOptions<unknown, ExpenseClaimPayload>,
) =>
  useSpendWrite<ExpenseClaimPayload>(
    {
      name: nameClaimChange(claimId),
      send: (data) => callSpend('POST', `/v2/expense_claims/${claimId}/finalize`, { data }),
      changes: 'records',
    },
    options,
  );

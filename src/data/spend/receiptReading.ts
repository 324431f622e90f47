import { callSpend } from './callSpend';
import { nameClaimChange } from './claimWrites';
import type { ExpenseClaimPayload, ExpenseClaimRecord } from './SpendRecords';
import { ExpenseScope } from './spendStatuses';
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

/** The claim that the service has made of a photo, if its answer was lost on the way. */
export async function findScannedClaim(filename: string): Promise<ExpenseClaimRecord | undefined> {
  type Answer = { expense_claims?: ExpenseClaimRecord[] };
  const params = { scope: ExpenseScope.MYSELF, page: 1, per_page: 20 };
  const { data } = await callSpend<Answer>('GET', '/v1/expense_claims', {
    params,
    isUnasked: true,
  });
  return data?.expense_claims?.find(
    ({ attachment_metadata }) => attachment_metadata?.filename === filename,
  );
}

/** Files a claim whose receipt has been read. */
export const useInvokeExpenseClaimOCR = (
  claimId: SpendId,
  options?: SpendWriteOptions<unknown, ExpenseClaimPayload>,
) =>
  useSpendWrite<ExpenseClaimPayload>(
    {
      name: nameClaimChange(claimId),
      isRepeatable: true,
      send: (data) => callSpend('POST', `/v2/expense_claims/${claimId}/finalize`, { data }),
      changes: 'records',
    },
    options,
  );

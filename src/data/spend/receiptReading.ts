import { callSpend } from './callSpend';
import { nameClaimChange } from './claimWrites';
import type { ExpenseClaimPayload, ExpenseClaimRecord } from './SpendRecords';
import { ExpenseScope } from './spendStatuses';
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

/**
 * Finds the claim that the service has created from a photo, for the case that no response arrived.
 */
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

/** Files a claim whose receipt was read by the service. */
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

import { QueryKeys } from '@/core/query/QueryKeys';
import { callSpend } from './callSpend';
import { findScannedClaim } from './claimReads';
import type { ComplianceResult, ExpenseClaimPayload, ExpenseClaimRecord } from './SpendRecords';
import { OCRStatus } from './spendStatuses';
import { type SpendId, type SpendWriteOptions, useSpendWrite } from './useSpendWrite';

type ClaimAnswer = { expense_claim?: ExpenseClaimRecord };
type ClaimWriteOptions = SpendWriteOptions<ClaimAnswer, ExpenseClaimPayload>;

/** All changes of a claim share this name, so that it can't be deleted while it is being sent. */
export const nameClaimChange = (claimId: SpendId) => ['change-claim', claimId] as const;

/** Files a claim whose receipt was read by the service. */
export const finalizeClaim = (claimId: SpendId, data: ExpenseClaimPayload) =>
  callSpend<ClaimAnswer>('POST', `/v2/expense_claims/${claimId}/finalize`, { data });

const changeClaim = (claimId: SpendId, data: ExpenseClaimPayload) =>
  callSpend<ClaimAnswer>('PATCH', `/v1/expense_claims/${claimId}`, { data });

/**
 * Creates a claim. `photo` is the file name of a receipt whose upload has failed: if the service has
 * created a claim from it all the same, that claim is saved instead.
 */
async function createClaim(data: ExpenseClaimPayload, photo: string | undefined) {
  const scanned = photo === undefined ? undefined : await findScannedClaim(photo);
  if (!scanned) return callSpend<ClaimAnswer>('POST', '/v1/expense_claims', { data });
  const save = scanned.ocr_status === OCRStatus.PROCESSED ? finalizeClaim : changeClaim;
  return save(scanned.id, data);
}

export const useCreateExpenseClaim = (photo: string | undefined, options?: ClaimWriteOptions) =>
  useSpendWrite<ExpenseClaimPayload, ClaimAnswer>(
    {
      name: ['create-claim'],
      send: (data) => createClaim(data, photo),
      changes: 'records',
    },
    options,
  );

export const useUpdateExpenseClaim = (claimId: SpendId, options?: ClaimWriteOptions) =>
  useSpendWrite<ExpenseClaimPayload, ClaimAnswer>(
    {
      name: nameClaimChange(claimId),
      send: (data) => changeClaim(claimId, data),
      changes: 'records',
    },
    options,
  );

export const useDeleteExpenseClaim = (claimId: SpendId, options?: SpendWriteOptions) =>
  useSpendWrite(
    {
      name: nameClaimChange(claimId),
      send: () => callSpend('DELETE', `/v1/expense_claims/${claimId}`),
      changes: { deleted: QueryKeys.expense.editExpenseClaims(claimId) },
    },
    options,
  );

/** Checks a claim against the spend policy before it is sent. */
export const useCheckCompliance = (
  options?: SpendWriteOptions<ComplianceResult, ExpenseClaimPayload>,
) =>
  useSpendWrite<ExpenseClaimPayload, ComplianceResult>(
    {
      name: ['check-claim'],
      isRepeatable: true,
      send: (data) => callSpend('POST', '/v1/expense_claims/check_compliance', { data }),
      changes: 'nothing',
    },
    options,
  );

type ToReport = { report_id: SpendId };

/** Adds one claim to a report. */
export const useAddToReportExpenseClaim = (
  claimId: SpendId,
  options?: SpendWriteOptions<unknown, ToReport>,
) =>
  useSpendWrite<ToReport>(
    {
      name: ['attach-claim', claimId],
      isRepeatable: true,
      send: ({ report_id }) =>
        callSpend('POST', `/v1/expense_reports/${report_id}/expense_claims/${claimId}/attach`),
      changes: 'records',
    },
    options,
  );

type Claims = { expense_claim_ids: readonly SpendId[] };

/** Adds several claims to a report at once. */
export const useAttachClaimsToReport = (
  reportId: SpendId,
  options?: SpendWriteOptions<unknown, Claims>,
) =>
  useSpendWrite<Claims>(
    {
      name: ['attach-claims', reportId],
      isRepeatable: true,
      send: (data) => callSpend('POST', `/v1/expense_reports/${reportId}/attach_claims`, { data }),
      changes: 'records',
    },
    options,
  );

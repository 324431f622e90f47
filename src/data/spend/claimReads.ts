import { isMissing } from '@/core/http/ApiFailure';
import { ALWAYS_STALE, HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { useQuery } from '@/core/query/useQuery';
import { callSpend } from './callSpend';
import { getFilterQuery } from './getFilterQuery';
import { refreshOutdatedRows } from './refreshOutdatedRows';
import { type DraftsInput, joinIds, type ListInput } from './reportReads';
import type { ExpenseClaimRecord } from './SpendRecords';
import { ClaimStatus, ExpenseScope } from './spendStatuses';
import { useSpendPages } from './useSpendPages';
import type { SpendId } from './useSpendWrite';

const { expense } = QueryKeys;

/** `merchant` is the text in the search field. */
export type ClaimListInput = ListInput & { merchant?: string };

/** The claims of a scope. */
export const useExpenseListData = (input: ClaimListInput) =>
  useSpendPages<ExpenseClaimRecord>({
    queryKey: expense.expenseClaims(input),
    path: '/v1/expense_claims',
    list: 'expense_claims',
    params: {
      scope: input.scope,
      per_page: 20,
      merchant: input.merchant || undefined,
      ...getFilterQuery(input, input.expenseFilters?.claim),
    },
    staleTime: HALF_AN_HOUR,
  });

type DraftClaimsInput = DraftsInput & { merchant?: string; enabled?: boolean };

/** The draft claims that are in no report yet. */
export const useExpenseListDraftData = ({ enabled = true, ...input }: DraftClaimsInput) =>
  useSpendPages<ExpenseClaimRecord>({
    queryKey: expense.draftExpenseClaims(input),
    path: '/v1/expense_claims',
    list: 'expense_claims',
    params: {
      scope: input.scope,
      per_page: 100,
      status: ClaimStatus.DRAFT,
      is_attached_to_expense_report: false,
      requester_employee_id: input.requester_employee_id,
      'employee_ids[]': joinIds(input.employee_ids),
      merchant: input.merchant || undefined,
    },
    enabled,
    staleTime: HALF_AN_HOUR,
  });

/** Reloads the draft claims, so that those created elsewhere are offered as well. */
export const refetchDraftClaims = () =>
  void queryClient.invalidateQueries({
    queryKey: expense.draftExpenseClaims({ scope: ExpenseScope.MYSELF }),
  });

type ReportClaimsInput = { scope?: ExpenseScope; expense_report_id?: SpendId };

/** The claims of one report. */
export const useExpenseClaimWithReport = (input: ReportClaimsInput) =>
  useSpendPages<ExpenseClaimRecord>({
    queryKey: expense.expenseClaimWithReport(input),
    path: '/v1/expense_claims',
    list: 'expense_claims',
    params: input,
    enabled: Boolean(input.scope && input.expense_report_id),
    // Reviewers decide on these claims.
    staleTime: ALWAYS_STALE,
  });

type ClaimOptions = {
  /**
   * Returns after how many milliseconds the claim is loaded again, while its receipt is being read.
   */
  refetchInterval?: (claim: ExpenseClaimRecord | null | undefined) => number | false;
};

/** One claim. */
export const useEditExpenseListData = (
  claimId: SpendId | undefined,
  { refetchInterval }: ClaimOptions = {},
) =>
  useQuery({
    queryKey: expense.editExpenseClaims(claimId ?? ''),
    queryFn: async () => {
      type Answer = { expense_claim?: ExpenseClaimRecord };
      const id = claimId ?? '';
      const compareWithLists = (record: Parameters<typeof refreshOutdatedRows>[1]) =>
        refreshOutdatedRows(expense.expenseClaims({}), record, expense.editExpenseClaims(id));
      const path = `/v1/expense_claims/${id}` as const;
      const { data } = await callSpend<Answer>('GET', path).catch((failure) => {
        if (isMissing(failure)) compareWithLists({ id, status: 'deleted' });
        throw failure;
      });
      const claim = data?.expense_claim ?? null;
      if (claim) compareWithLists(claim);
      return claim;
    },
    enabled: Boolean(claimId),
    // Others may have changed the claim since it was last opened.
    staleTime: ALWAYS_STALE,
    refetchInterval: ({ state }) => refetchInterval?.(state.data) ?? false,
  });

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

import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { nameClaim, nameReport } from '../requests/decidedNames';
import type { Decision, DecisionPlace } from '../requests/decisions';
import { refreshRequests } from '../requests/refreshRequests';
import { useDecisionWrite } from '../requests/useDecisionWrite';
import { useCurrentUser } from '../session/useCurrentUser';
import { callSpend, type SpendAnswer } from './callSpend';
import { fetchReport } from './reportReads';
import type { ComplianceResult, ExpenseClaimRecord, ExpenseReportRecord } from './SpendRecords';
import { hasReportStatus, isReportWaitingFor } from './spendRules';
import { type ExpenseScope, ReportStatus } from './spendStatuses';
import {
  refreshSpendRecords,
  type SpendId,
  type SpendWriteOptions,
  useSpendWrite,
} from './useSpendWrite';

const { expense } = QueryKeys;

/** Sends an action to the address of a report, such as "/v1/expense_reports/7/submit". */
const post = <Data = unknown>(
  reportId: SpendId,
  action: string,
  data?: unknown,
  isDeletion?: boolean,
) => callSpend<Data>('POST', `/v1/expense_reports/${reportId}/${action}`, { data, isDeletion });

/** `place` is needed when the decision isn't made on a screen of expenses. */
type ReviewOptions<Body = void> = SpendWriteOptions<unknown, Body> & {
  place?: DecisionPlace;
  /**
   * The step to be decided, if it is known, because the next step may belong to the same person.
   */
  stepId?: number;
};

/**
 * Loads a report to find out what was decided. Undefined while it still waits for the same person.
 */
async function findReportDecision(
  reportId: SpendId,
  isWaiting: (report: ExpenseReportRecord) => boolean,
): Promise<Decision | undefined> {
  const path = `/v1/expense_reports/${reportId}` as const;
  const { data } = await callSpend<ReportAnswer>('GET', path, { isUnasked: true });
  const report = data?.expense_report;
  if (!report?.status) throw new Error(`Nothing tells what became of report ${reportId}`);
  if (isWaiting(report)) return undefined;
  if (hasReportStatus(report, ReportStatus.REJECTED)) return 'rejected';
  return hasReportStatus(report, ReportStatus.DRAFT) ? 'cancelled' : 'approved';
}

const DECISIONS = {
  submit: undefined,
  recall: 'cancelled',
  approve: 'approved',
  reject: 'rejected',
} as const;

export type ReportBody = { title: string; description?: string | null };
type ReportAnswer = { expense_report?: ExpenseReportRecord };

export const useCreateExpenseReport = (
  scope: ExpenseScope,
  options?: SpendWriteOptions<ReportAnswer, ReportBody>,
) =>
  useSpendWrite<ReportBody, ReportAnswer>(
    {
      name: ['create-report', scope],
      send: (data) => callSpend('POST', '/v1/expense_reports', { data }),
      changes: 'records',
    },
    options,
  );

export const useUpdateExpenseReport = (
  reportId: SpendId,
  options?: SpendWriteOptions<ReportAnswer, ReportBody>,
) =>
  useSpendWrite<ReportBody, ReportAnswer>(
    {
      name: ['update-report', reportId],
      send: (data) => callSpend('PATCH', `/v1/expense_reports/${reportId}`, { data }),
      changes: 'records',
    },
    options,
  );

/** Deletes a draft, which the service calls cancelling it. */
export const useDeleteExpenseReport = (reportId: SpendId, options?: SpendWriteOptions) =>
  useSpendWrite(
    {
      name: ['delete-report', reportId],
      isRepeatable: true,
      send: () => post(reportId, 'cancel', undefined, true),
      changes: { deleted: expense.editExpenseReport(reportId) },
    },
    options,
  );

export type ReportCheck = ComplianceResult & {
  /** Details are missing in some claims of the report. */
  isIncomplete?: boolean;
};

/** Without a spend policy, the check only reads the report again. */
export const useCheckReportCompliance = (
  reportId: SpendId,
  options?: SpendWriteOptions<ReportCheck>,
  hasPolicy = true,
) =>
  useSpendWrite<void, ReportCheck>(
    {
      name: ['check-report', reportId],
      isRepeatable: true,
      send: async () => {
        // Another device may have changed the report. Its owner confirms the total after the check.
        const [{ data }, report] = await Promise.all([
          hasPolicy ? post<ComplianceResult>(reportId, 'check_compliance') : { data: {} },
          fetchReport(reportId),
        ]);
        queryClient.setQueryData(expense.editExpenseReport(reportId), report);
        return { data: { ...data, isIncomplete: report?.valid?.value !== true } };
      },
      changes: 'nothing',
    },
    options,
  );

/**
 * A submission also creates a request for the reviewers, which changes with the report. So requests
 * are reloaded as well.
 */
function useReview<Body = void>(
  reportId: SpendId,
  action: 'submit' | 'recall' | 'approve' | 'reject',
  { place = 'reports', stepId, ...options }: ReviewOptions<Body> = {},
) {
  const dispatch = useAppDispatch();
  const userId = useCurrentUser((user) => user?.id);
  const name = nameReport(reportId);
  return useDecisionWrite<Body, SpendAnswer>(
    {
      name,
      place,
      decision: DECISIONS[action],
      find: () =>
        findReportDecision(reportId, (report) =>
          action === 'recall'
            ? hasReportStatus(report, ReportStatus.IN_REVIEW)
            : isReportWaitingFor(report, userId, stepId),
        ),
      send: (data) => post(reportId, action, data ?? undefined),
      changes: () => {
        refreshSpendRecords();
        refreshRequests(dispatch, action === 'submit' ? 'new' : name);
      },
    },
    options,
  );
}

/** Sends a report for review. */
export const useReportExpensSubmission = (reportId: SpendId, options?: SpendWriteOptions) =>
  useReview(reportId, 'submit', options);

/** The owner withdraws a report from the review. */
export const useCancelReport = (reportId: SpendId, options?: SpendWriteOptions) =>
  useReview(reportId, 'recall', options);

export const useApproveReport = (reportId: SpendId, options?: ReviewOptions) =>
  useReview(reportId, 'approve', options);

export type ReportRejection = { comments: string; metadata?: { prevent_resubmission?: boolean } };

export const useRejectReport = (reportId: SpendId, options?: ReviewOptions<ReportRejection>) =>
  useReview<ReportRejection>(reportId, 'reject', options);

/**
 * Removes a claim from a report without deleting it. As after a decision, its row stays in place
 * for a moment.
 */
export const useRemoveExpenseClaimFromReport = (
  reportId: SpendId,
  claimId: SpendId,
  options?: SpendWriteOptions,
) =>
  useDecisionWrite<void, SpendAnswer>(
    {
      name: nameClaim(claimId),
      place: 'reportClaims',
      decision: 'removed',
      find: async () => {
        type Answer = { expense_claim?: ExpenseClaimRecord };
        const path = `/v1/expense_claims/${claimId}` as const;
        const { data } = await callSpend<Answer>('GET', path, { isUnasked: true });
        if (!data?.expense_claim) throw new Error(`Nothing tells where claim ${claimId} is`);
        const isThere = String(data.expense_claim.expense_report_id) === String(reportId);
        return isThere ? undefined : 'removed';
      },
      isRepeatable: true,
      send: async () => {
        const answer = await post(reportId, `expense_claims/${claimId}/detach`);
        // The claim's form may be open below. Saved before it has reloaded, it would put the claim
        // back.
        queryClient.setQueryData<ExpenseClaimRecord>(
          expense.editExpenseClaims(claimId),
          (claim) => claim && { ...claim, expense_report_id: null, expense_report: null },
        );
        return answer;
      },
      changes: () => refreshSpendRecords(),
    },
    options,
  );

/** Sends a comment on a report. */
export const useSendReportComment = (
  reportId: SpendId,
  options?: SpendWriteOptions<unknown, string>,
) =>
  useSpendWrite<string>(
    {
      name: ['comment-on-report', reportId],
      send: (content) => post(reportId, 'comments', { content }),
      changes: { only: expense.expenseReportComments(reportId) },
    },
    options,
  );

/** Sends a message to those who have to decide next. */
export const useSendApprovalReminder = (
  reportId: SpendId,
  options?: SpendWriteOptions<unknown, string>,
) =>
  useSpendWrite<string>(
    {
      name: ['remind-of-report', reportId],
      // Reminders are not listed anywhere, so nobody can check whether one was sent.
      isRepeatable: true,
      send: (content) => post(reportId, 'send_reminder', { content }),
      // It is refused when somebody has decided meanwhile.
      changes: 'records',
    },
    options,
  );

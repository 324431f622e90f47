import { ALWAYS_STALE, HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { callSpend } from './callSpend';
import type { ExpenseFilters, SpendFilters } from './ExpenseFilters';
import { getFilterQuery } from './getFilterQuery';
import type {
  ApplicableApproval,
  ExpenseReportRecord,
  ReportApproval,
  ReportComment,
} from './SpendRecords';
import { type ExpenseScope, ReportStatus } from './spendStatuses';
import { useSpendPages } from './useSpendPages';
import type { SpendId } from './useSpendWrite';

const { expense } = QueryKeys;

/** What the lists of the tabs have in common. */
export type ListInput = {
  scope: ExpenseScope;
  status?: string;
  /** Reports or claims in any status. */
  statusAll?: boolean;
  /** Of the tab; a list reads its own half. */
  expenseFilters?: Partial<ExpenseFilters>;
};

/** `title`: typed into the search field. */
export type ReportListInput = ListInput & { title?: string };

/** The reports of a scope. */
export const useExpenseReportListData = (input: ReportListInput) =>
  useSpendPages<ExpenseReportRecord>({
    queryKey: expense.expenseReports(input),
    path: '/v1/expense_reports',
    list: 'expense_reports',
    params: {
      scope: input.scope,
      per_page: 20,
      title: input.title || undefined,
      ...getFilterQuery(input, input.expenseFilters?.report),
    },
    staleTime: HALF_AN_HOUR,
  });

export type ApprovablesInput = {
  scope: ExpenseScope;
  /** One or several, with commas between them. */
  status: string;
  title?: string;
  toReviewFilters?: SpendFilters;
};

/** The reports that came to the signed-in employee for review. */
export const useApprovablesListData = (input: ApprovablesInput) =>
  useSpendPages<ExpenseReportRecord>({
    queryKey: expense.expenseApprovableClaims(input),
    path: '/v1/expense_reports/approvables',
    list: 'expense_reports',
    params: {
      scope: input.scope,
      per_page: 20,
      title: input.title || undefined,
      ...getFilterQuery(input, input.toReviewFilters),
      // This list has no order of its own.
      ...input.toReviewFilters?.sort,
    },
    staleTime: HALF_AN_HOUR,
  });

/** Whose drafts. */
export type DraftsInput = {
  scope: ExpenseScope;
  employee_ids?: SpendId | readonly SpendId[];
  requester_employee_id?: SpendId;
};

/** The service takes several people as one text here. */
export const joinIds = (ids: DraftsInput['employee_ids']) =>
  Array.isArray(ids) ? ids.join(',') : ids;

type DraftReportsInput = DraftsInput & { title?: string; enabled?: boolean };

/** The draft reports that a claim may be added to. */
export const useExpenseDraftReportListData = ({ enabled = true, ...input }: DraftReportsInput) =>
  useSpendPages<ExpenseReportRecord>({
    queryKey: expense.draftExpenseReports(input),
    path: '/v1/expense_reports',
    list: 'expense_reports',
    params: {
      scope: input.scope,
      per_page: 100,
      status: ReportStatus.DRAFT,
      'employee_ids[]': joinIds(input.employee_ids),
      requester_employee_id: input.requester_employee_id,
      title: input.title || undefined,
    },
    enabled,
    staleTime: HALF_AN_HOUR,
  });

/** One report. */
export const useEditExpenseReportData = (reportId: SpendId | undefined) =>
  useQuery({
    queryKey: expense.editExpenseReport(reportId ?? ''),
    queryFn: async () => {
      type Answer = { expense_report?: ExpenseReportRecord };
      const { data } = await callSpend<Answer>('GET', `/v1/expense_reports/${reportId}`);
      return data?.expense_report ?? null;
    },
    enabled: Boolean(reportId),
    // Whoever decides on it sees what others have made of it since.
    staleTime: ALWAYS_STALE,
  });

/** The steps of a report's review; a draft has none. */
export const useGetReportApprovals = (
  reportId: SpendId | undefined,
  status: string | undefined,
  enabled = true,
) =>
  useQuery({
    queryKey: expense.expenseReportApprovals(reportId ?? ''),
    queryFn: async () => {
      const path = `/v1/expense_reports/${reportId}/report_approvals` as const;
      return (await callSpend<ReportApproval[]>('GET', path)).data ?? [];
    },
    enabled: Boolean(reportId) && status !== ReportStatus.DRAFT && enabled,
  });

/** Whom a report would go to next, as things stand. */
export const useGetApplicableApprovals = (reportId: SpendId | undefined, enabled = true) =>
  useQuery({
    queryKey: expense.getApplicableApprovals(reportId ?? ''),
    queryFn: async () => {
      const path = `/v1/expense_reports/${reportId}/applicable_approvals` as const;
      return (await callSpend<ApplicableApproval[]>('GET', path)).data ?? [];
    },
    enabled: Boolean(reportId) && enabled,
    // Others change the rules by which it goes on.
    staleTime: ALWAYS_STALE,
  });

export const useGetReportComments = (reportId: SpendId | undefined) =>
  useSpendPages<ReportComment>({
    queryKey: expense.expenseReportComments(reportId ?? ''),
    path: `/v1/expense_reports/${reportId}/comments`,
    list: 'comments',
    enabled: Boolean(reportId),
  });

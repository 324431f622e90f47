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

/** Filters that are common to the lists of all tabs. */
export type ListInput = {
  scope: ExpenseScope;
  status?: string;
  /** Reports or claims in any status. */
  statusAll?: boolean;
  /** The filters of the tab. A list uses those for its own kind of record. */
  expenseFilters?: Partial<ExpenseFilters>;
};

/** `title` is the text in the search field. */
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
  /** One status, or several separated by commas. */
  status: string;
  title?: string;
  toReviewFilters?: SpendFilters;
};

/** The reports that were sent to the signed-in employee for review. */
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
      // For this list, the service has no order of its own, so it is always sent.
      ...input.toReviewFilters?.sort,
    },
    staleTime: HALF_AN_HOUR,
  });

/** Selects the people whose drafts are loaded. */
export type DraftsInput = {
  scope: ExpenseScope;
  employee_ids?: SpendId | readonly SpendId[];
  requester_employee_id?: SpendId;
};

/** Here the service expects several ids as one string. */
export const joinIds = (ids: DraftsInput['employee_ids']) =>
  Array.isArray(ids) ? ids.join(',') : ids;

type DraftReportsInput = DraftsInput & { title?: string; enabled?: boolean };

/** The draft reports to which a claim can be added. */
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
export async function fetchReport(reportId: SpendId): Promise<ExpenseReportRecord | null> {
  type Answer = { expense_report?: ExpenseReportRecord };
  const { data } = await callSpend<Answer>('GET', `/v1/expense_reports/${reportId}`);
  return data?.expense_report ?? null;
}

export const useEditExpenseReportData = (reportId: SpendId | undefined) =>
  useQuery({
    queryKey: expense.editExpenseReport(reportId ?? ''),
    queryFn: () => fetchReport(reportId ?? ''),
    enabled: Boolean(reportId),
    // Others may have changed the report since it was last opened.
    staleTime: ALWAYS_STALE,
  });

/** The approval steps of a report; a draft has none. */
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
    // Others may have decided or commented since the report was last opened.
    staleTime: ALWAYS_STALE,
  });

/** The approvers to whom a report would go next. */
export const useGetApplicableApprovals = (reportId: SpendId | undefined, enabled = true) =>
  useQuery({
    queryKey: expense.getApplicableApprovals(reportId ?? ''),
    queryFn: async () => {
      const path = `/v1/expense_reports/${reportId}/applicable_approvals` as const;
      return (await callSpend<ApplicableApproval[]>('GET', path)).data ?? [];
    },
    enabled: Boolean(reportId) && enabled,
    // The company's approval rules may have changed.
    staleTime: ALWAYS_STALE,
  });

export const useGetReportComments = (reportId: SpendId | undefined) =>
  useSpendPages<ReportComment>({
    queryKey: expense.expenseReportComments(reportId ?? ''),
    path: `/v1/expense_reports/${reportId}/comments`,
    list: 'comments',
    enabled: Boolean(reportId),
    staleTime: ALWAYS_STALE,
  });

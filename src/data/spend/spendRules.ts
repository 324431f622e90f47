import type { ExpenseClaimRecord, ExpenseReportRecord } from './SpendRecords';
import { ReportStatus } from './spendStatuses';

/** The service may send statuses in upper or lower case. */
export const hasReportStatus = (
  { status }: { status?: string | undefined },
  wanted: ReportStatus,
): boolean => status?.toLowerCase() === wanted;

/** The person who created a claim or report. Without a separate requester, that is its owner. */
export const getRequesterId = ({
  requester_employee_id,
  employee_id,
}: Pick<ExpenseReportRecord, 'requester_employee_id' | 'employee_id'>) =>
  requester_employee_id ?? employee_id;

/**
 * A new report belongs to the person who creates it. It can't contain claims that belong to a
 * colleague or were created by one.
 */
export const canJoinNewReport = (
  claim: Pick<ExpenseClaimRecord, 'requester_employee_id' | 'employee_id'>,
  makerId: number | undefined,
): boolean => claim.employee_id === makerId && getRequesterId(claim) === makerId;

/** A draft, or a rejected report that may be sent for review again. */
export const isReportEditable = (
  report: Partial<Pick<ExpenseReportRecord, 'status' | 'prevent_resubmission'>>,
): boolean =>
  hasReportStatus(report, ReportStatus.DRAFT) ||
  (hasReportStatus(report, ReportStatus.REJECTED) && report.prevent_resubmission !== true);

/** A claim can be changed for as long as its report can. */
export const isClaimEditable = ({
  expense_report_id,
  expense_report,
}: Pick<ExpenseClaimRecord, 'expense_report_id' | 'expense_report'>): boolean =>
  !expense_report_id || isReportEditable(expense_report ?? {});

/**
 * Whether an employee has to decide on a report now. With `stepId`, only when that is the current
 * step.
 */
export const isReportWaitingFor = (
  {
    current_approval,
    ...report
  }: Pick<ExpenseReportRecord, 'status' | 'next_approver_ids' | 'current_approval'>,
  employeeId: number | undefined,
  stepId = current_approval?.id,
): boolean =>
  hasReportStatus(report, ReportStatus.IN_REVIEW) &&
  employeeId !== undefined &&
  Boolean(report.next_approver_ids?.includes(employeeId)) &&
  stepId === current_approval?.id;

/**
 * The same for a report in the employee's review list, in which `next_approver_ids` may be missing.
 */
export const isReportToReview = (
  report: Pick<ExpenseReportRecord, 'status' | 'next_approver_ids'>,
  employeeId: number | undefined,
): boolean =>
  report.next_approver_ids
    ? isReportWaitingFor(report, employeeId)
    : hasReportStatus(report, ReportStatus.IN_REVIEW);

/** What reviewers read about a report, so that they notice when it was changed and sent again. */
const getReviewedFacts = (report: ExpenseReportRecord) => {
  const { valid, compliance, expense_claims_aggregations: claims } = report;
  return [
    report.title,
    report.description || '',
    Number(report.requested_amount),
    report.currency,
    report.expense_claims_count,
    report.submitted_at,
    valid?.value,
    compliance?.value,
    claims?.non_compliant_count,
    claims?.manually_adjusted_claims,
  ];
};

export const isSameReport = (left: ExpenseReportRecord, right: ExpenseReportRecord): boolean =>
  JSON.stringify(getReviewedFacts(left)) === JSON.stringify(getReviewedFacts(right));

/** Employees can send a reminder to the reviewers of their own reports. */
export const isReminderAllowed = (
  report: ExpenseReportRecord,
  employeeId: number | undefined,
): boolean =>
  hasReportStatus(report, ReportStatus.IN_REVIEW) && getRequesterId(report) === employeeId;

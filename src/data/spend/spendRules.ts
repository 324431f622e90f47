import type { ExpenseClaimRecord, ExpenseReportRecord } from './SpendRecords';
import { ReportStatus } from './spendStatuses';

/** Statuses may come in any letter case. */
export const hasReportStatus = (
  { status }: { status?: string | undefined },
  wanted: ReportStatus,
): boolean => status?.toLowerCase() === wanted;

/** Who raised a claim or a report, or whom it belongs to when nobody else did. */
export const getRequesterId = ({
  requester_employee_id,
  employee_id,
}: Pick<ExpenseReportRecord, 'requester_employee_id' | 'employee_id'>) =>
  requester_employee_id ?? employee_id;

/** New reports belong to whoever makes them, and can't take what is a colleague's or was raised by one. */
export const canJoinNewReport = (
  claim: Pick<ExpenseClaimRecord, 'requester_employee_id' | 'employee_id'>,
  makerId: number | undefined,
): boolean => claim.employee_id === makerId && getRequesterId(claim) === makerId;

/** A draft, or a report that may be sent for review once more. */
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

/** Whether somebody has to decide on a report now; with a step, on that one. */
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
 * The same for a report that came to somebody for review: the service may leave out there who has to
 * decide next.
 */
export const isReportToReview = (
  report: Pick<ExpenseReportRecord, 'status' | 'next_approver_ids'>,
  employeeId: number | undefined,
): boolean =>
  report.next_approver_ids
    ? isReportWaitingFor(report, employeeId)
    : hasReportStatus(report, ReportStatus.IN_REVIEW);

/** Somebody may ask the reviewers of their own report to hurry. */
export const isReminderAllowed = (
  report: ExpenseReportRecord,
  employeeId: number | undefined,
): boolean =>
  hasReportStatus(report, ReportStatus.IN_REVIEW) && getRequesterId(report) === employeeId;

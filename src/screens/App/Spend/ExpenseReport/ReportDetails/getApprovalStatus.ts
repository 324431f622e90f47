import type { ExpenseReportRecord, ReportApproval } from '@/data/spend/SpendRecords';
import type { Translate } from '@/i18n/i18n';

type Review = Pick<ExpenseReportRecord, 'current_approval'>;

/** The step that has to be decided now. */
export function isCurrentStep(
  { status, id, step_count }: ReportApproval,
  { current_approval: current }: Review,
): boolean {
  if (status !== 'pending' || !current) return false;
  return current.id ? id === current.id : step_count === current.step_count;
}

function getKey(approval: ReportApproval, report: Review, viewerId: number | undefined) {
  const { status, step_count: step = 0, approver_name, approver_employee_id } = approval;
  if (status === 'approved') {
    return approver_name ? 'status.someone_approved_request' : 'autoapproved';
  }
  if (status === 'rejected') return 'status.someone_rejected_request';
  if (!isCurrentStep(approval, report)) return step === 2 ? 'approvals.step-2' : 'approvals.step-3';
  const isViewer = String(approver_employee_id) === String(viewerId);
  return step <= 1 && !isViewer ? 'approvals.step-1' : 'approvals.step-21';
}

/** The reviewer's name stands above the text, so the text goes without. */
const NO_NAME = { employee_name: '', employee_name_AR: '', admin_name: '', Finance_manager: '' };

/** What a step of the review means for the report. */
export const getApprovalStatus = (
  approval: ReportApproval,
  report: Review,
  viewerId: number | undefined,
  t: Translate,
): string => t(`spend.label.${getKey(approval, report, viewerId)}`, NO_NAME).trim();

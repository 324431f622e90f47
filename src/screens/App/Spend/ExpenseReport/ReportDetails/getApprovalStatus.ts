import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import type { Translate } from '@/i18n/i18n';
import type { ActivityTimelineItem } from './buildActivityTimeline';

type Review = Pick<ExpenseReportRecord, 'current_approval'>;

/** Whether this step has to be decided now. */
export function isCurrentStep(
  { status, id, step_count }: ActivityTimelineItem,
  { current_approval: current }: Review,
): boolean {
  if (status !== 'pending' || !current) return false;
  if (current.id) return id === current.id;
  return current.step_count !== undefined && step_count === current.step_count;
}

function getKey(item: ActivityTimelineItem, report: Review, viewerId: number | undefined) {
  const { status, step_count: step = 0, approver_name, approver_employee_id } = item;
  if (status === 'approved') {
    return approver_name ? 'status.someone_approved_request' : 'autoapproved';
  }
  if (status === 'rejected') return 'status.someone_rejected_request';
  if (!isCurrentStep(item, report)) return step === 2 ? 'approvals.step-2' : 'approvals.step-3';
  const isViewer = String(approver_employee_id) === String(viewerId);
  return step <= 1 && !isViewer ? 'approvals.step-1' : 'approvals.step-21';
}

/** The texts have a place for the reviewer's name, which is already shown above them. */
const NO_NAME = { employee_name: '', employee_name_AR: '', admin_name: '', Finance_manager: '' };

/** Explains the state of an approval step. Empty for a comment. */
export const getApprovalStatus = (
  item: ActivityTimelineItem,
  report: Review,
  viewerId: number | undefined,
  t: Translate,
): string =>
  item.status === 'comment'
    ? ''
    : t(`spend.label.${getKey(item, report, viewerId)}`, NO_NAME)
        .replace(/ {2,}/g, ' ')
        .trim();

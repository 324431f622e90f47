import dayjs from 'dayjs';
import type { ReportApproval, ReportComment } from '@/data/spend/SpendRecords';

/**
 * An approval step, with the comment that its reviewer wrote on the day of the decision, or a
 * separate comment.
 */
export type ActivityTimelineItem = Omit<ReportApproval, 'status' | 'approver_role'> & {
  status: ReportApproval['status'] | 'comment';
  approver_role?: string | null;
  comment: string | null;
  /** Only for a separate comment. */
  comment_at?: string;
};

const getDecisionTime = ({
  approved_at,
  rejected_at,
}: Pick<ReportApproval, 'approved_at' | 'rejected_at'>) => approved_at || rejected_at || undefined;

/** The time of the decision or comment; a pending step has none. */
export const getItemTime = (item: ActivityTimelineItem): string | undefined =>
  getDecisionTime(item) || item.comment_at || undefined;

const isSameDay = (one: string | undefined, other: string | undefined) =>
  Boolean(one && other) && dayjs(one).isSame(other, 'day');

const isWaiting = ({ status }: ActivityTimelineItem) => status === 'pending';
const stepOf = ({ step_count }: ActivityTimelineItem) => step_count ?? 0;

/** Pending steps come first, in their order. Everything else follows, newest first. */
function compare(one: ActivityTimelineItem, other: ActivityTimelineItem): number {
  if (isWaiting(one) !== isWaiting(other)) return isWaiting(one) ? -1 : 1;
  const [time, otherTime] = [getItemTime(one), getItemTime(other)];
  if (isWaiting(one) || (!time && !otherTime)) return stepOf(one) - stepOf(other);
  if (!time || !otherTime) return time ? -1 : 1;
  return dayjs(otherTime).valueOf() - dayjs(time).valueOf();
}

const toItem = (comment: ReportComment): ActivityTimelineItem => {
  const { id, employee_id, content, created_at, metadata } = comment;
  return {
    id,
    step_count: 0,
    status: 'comment',
    approver_employee_id: employee_id,
    approver_name: metadata?.employee?.full_name_i18n || metadata?.employee?.name || '',
    approver_role: null,
    approved_at: null,
    rejected_at: null,
    comment_at: created_at,
    comment: content ?? null,
  };
};

/**
 * Finds the decision that a comment explains: one by the same person on the same day. Of several,
 * the nearest in time.
 */
function findDecision(
  { employee_id, created_at }: ReportComment,
  approvals: readonly ReportApproval[],
): ReportApproval | undefined {
  const getDistance = (approval: ReportApproval) =>
    Math.abs(dayjs(created_at).diff(getDecisionTime(approval)));
  return approvals
    .filter(
      (approval) =>
        String(employee_id) === String(approval.approver_employee_id) &&
        isSameDay(created_at, getDecisionTime(approval)),
    )
    .sort((one, other) => getDistance(one) - getDistance(other))[0];
}

export function buildActivityTimeline(
  approvals: readonly ReportApproval[],
  comments: readonly ReportComment[],
): ActivityTimelineItem[] {
  const shown = approvals.filter(({ status }) => status !== 'expired');
  const left = [...comments];

  /** Takes the first comment that belongs to the decision. */
  function takeComment(approval: ReportApproval): string | null {
    const place = left.findIndex((comment) => findDecision(comment, shown) === approval);
    return (place < 0 ? undefined : left.splice(place, 1)[0]?.content) ?? null;
  }

  const steps = shown.map((approval) => ({ ...approval, comment: takeComment(approval) }));
  return [...steps, ...left.map(toItem)].sort(compare);
}

/**
 * Whether a date is shown above an item: when its day isn't today and differs from that of the
 * previous item.
 */
export function beginsNewDay(
  item: ActivityTimelineItem,
  previous: ActivityTimelineItem | undefined,
  today = dayjs(),
): boolean {
  const time = getItemTime(item);
  return (
    Boolean(time) &&
    !dayjs(time).isSame(today, 'day') &&
    !isSameDay(time, previous && getItemTime(previous))
  );
}

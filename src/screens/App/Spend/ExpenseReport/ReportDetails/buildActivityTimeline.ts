import dayjs from 'dayjs';
import type { ReportApproval, ReportComment } from '@/data/spend/SpendRecords';

/** A step of the review with what its reviewer wrote that day, or a comment of its own. */
export type ActivityTimelineItem = Omit<ReportApproval, 'status' | 'approver_role'> & {
  status: ReportApproval['status'] | 'comment';
  approver_role?: string | null;
  comment: string | null;
  /** Of a comment of its own. */
  comment_at?: string;
};

const getDecisionTime = ({
  approved_at,
  rejected_at,
}: Pick<ReportApproval, 'approved_at' | 'rejected_at'>) => approved_at || rejected_at || undefined;

/** When it happened; a step that waits has no time. */
export const getItemTime = (item: ActivityTimelineItem): string | undefined =>
  getDecisionTime(item) || item.comment_at || undefined;

const isSameDay = (one: string | undefined, other: string | undefined) =>
  Boolean(one && other) && dayjs(one).isSame(other, 'day');

const isWaiting = ({ status }: ActivityTimelineItem) => status === 'pending';
const stepOf = ({ step_count }: ActivityTimelineItem) => step_count ?? 0;

/** Steps that wait come first, in their order; then what has happened, the newest first. */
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

/** What a reviewer decided on the day of a comment; of several decisions the nearest, whose reason it is. */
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

  /** The first comment that goes with the decision. */
  function takeComment(approval: ReportApproval): string | null {
    const place = left.findIndex((comment) => findDecision(comment, shown) === approval);
    return (place < 0 ? undefined : left.splice(place, 1)[0]?.content) ?? null;
  }

  const steps = shown.map((approval) => ({ ...approval, comment: takeComment(approval) }));
  return [...steps, ...left.map(toItem)].sort(compare);
}

/** Above what happened on another day than the item before it, and not today. */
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

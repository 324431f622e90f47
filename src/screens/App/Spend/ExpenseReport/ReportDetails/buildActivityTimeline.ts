import dayjs from 'dayjs';
import type { ReportApproval, ReportComment } from '@/data/spend/SpendRecords';

/** A step of the review with what its reviewer wrote that day, or a comment of its own. */
export type ActivityTimelineItem = {
  key: string;
  /** Nothing for an item that only says something. */
  approval?: ReportApproval;
  name: string | null | undefined;
  comment?: string;
  /** When it happened; a step that waits has no time. */
  time?: string;
};

const getDecisionTime = ({ approved_at, rejected_at }: ReportApproval) =>
  approved_at || rejected_at || undefined;

const isSameDay = (one: string | undefined, other: string | undefined) =>
  Boolean(one && other) && dayjs(one).isSame(other, 'day');

const isWaiting = ({ approval }: ActivityTimelineItem) => approval?.status === 'pending';
const stepOf = ({ approval }: ActivityTimelineItem) => approval?.step_count ?? 0;

/** Steps that wait come first, in their order; then what has happened, the newest first. */
function compare(one: ActivityTimelineItem, other: ActivityTimelineItem): number {
  if (isWaiting(one) !== isWaiting(other)) return isWaiting(one) ? -1 : 1;
  if (isWaiting(one) || (!one.time && !other.time)) return stepOf(one) - stepOf(other);
  if (!one.time || !other.time) return one.time ? -1 : 1;
  return dayjs(other.time).valueOf() - dayjs(one.time).valueOf();
}

export function buildActivityTimeline(
  approvals: readonly ReportApproval[],
  comments: readonly ReportComment[],
): ActivityTimelineItem[] {
  const left = [...comments];

  /** The first comment that the reviewer wrote on the day of the decision. */
  function takeComment(approval: ReportApproval): string | undefined {
    const place = left.findIndex(
      ({ employee_id, created_at }) =>
        String(employee_id) === String(approval.approver_employee_id) &&
        isSameDay(created_at, getDecisionTime(approval)),
    );
    return place < 0 ? undefined : left.splice(place, 1)[0]?.content;
  }

  const steps = approvals
    .filter(({ status }) => status !== 'expired')
    .map((approval) => ({
      key: `approval-${approval.id}`,
      approval,
      name: approval.approver_name,
      comment: takeComment(approval),
      time: getDecisionTime(approval),
    }));
  const remarks = left.map(({ id, content, created_at, metadata }) => ({
    key: `comment-${id}`,
    name: metadata?.employee?.full_name_i18n || metadata?.employee?.name,
    comment: content,
    time: created_at,
  }));
  return [...steps, ...remarks].sort(compare);
}

/** Above what happened on another day than the item before it, and not today. */
export function beginsNewDay(
  { time }: ActivityTimelineItem,
  previous: ActivityTimelineItem | undefined,
): boolean {
  return Boolean(time) && !dayjs(time).isSame(dayjs(), 'day') && !isSameDay(time, previous?.time);
}

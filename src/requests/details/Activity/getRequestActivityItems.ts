import dayjs, { type Dayjs } from 'dayjs';
import type { ApprovalStep, RequestComment, RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { DATE_FORMAT } from '@/utils/dateFormats';
import type { RequestActivityItem } from './RequestActivityItem';

type ActivityEntry = {
  item: RequestActivityItem;
  date?: Dayjs;
  /** Key of the date line that may be inserted above this entry. */
  dateKey: string;
  /** Comments may be inserted directly above this entry. */
  mergeable: boolean;
};

function toDate(...moments: (string | null | undefined)[]): Dayjs | undefined {
  const moment = moments.find(Boolean);
  const date = moment ? dayjs(moment) : undefined;
  return date?.isValid() ? date : undefined;
}

/** Describes the filing of the request as the first step of its workflow. */
function getSubmittedStep(details: RequestDetails, t: Translate): ApprovalStep | undefined {
  const { created_by, created_at, employee } = details;
  if (!created_by) return undefined;
  const photo = employee?.avatar_thumb || '';
  return {
    assignee: {
      ...employee,
      avatar: photo,
      avatar_thumb: photo,
      code: employee?.code || '',
      job_title_i18n: employee?.job_title_i18n || employee?.job_title || '',
    },
    received_at: created_at,
    action_at: created_at,
    status: 'submitted',
    status_i18n: t('status.submitted'),
    approval_step: 99,
    action_by: null,
    can_bypass: false,
    can_notify: false,
    is_bypassed: false,
    is_action_by_automation: false,
    is_visible: true,
    notifications: [],
    delegated_object: null,
    auto_skipped_at: null,
  };
}

/** Returns the decision that a workflow rule took automatically, if any. */
function getAutomaticDecision({ metadata, status }: RequestDetails) {
  if (!metadata?.action_by_workflow_step) return undefined;
  if (status === 'approved') return 'auto-approval';
  return status === 'rejected' ? 'auto-reject' : undefined;
}

/** Returns the steps, newest first. The filing comes last. */
function getWorkflowEntries(details: RequestDetails, t: Translate): ActivityEntry[] {
  const { approved_at, request_corrections } = details;
  const approvals = details.approvals ?? [];
  const decision = getAutomaticDecision(details);
  const submitted = getSubmittedStep(details, t);
  const steps = [...(submitted ? [submitted] : []), ...approvals];
  const newest = approvals.at(-1) ?? submitted;

  const entries = steps
    .map((approval, index): ActivityEntry => {
      const place = index - (submitted ? 1 : 0);
      return {
        item: {
          type: 'approval',
          key: `WorkflowStep:${place}`,
          approval,
          withCorrections: place === 0 && Boolean(request_corrections),
        },
        date: toDate(approval.action_at, approval.received_at),
        dateKey: `WorkflowDate:${place}`,
        // No comment may be between an automatic decision and the step at which it was taken.
        mergeable: !(decision && approval === newest),
      };
    })
    .reverse();
  if (!decision) return entries;
  const date = toDate(approved_at, newest?.action_at, newest?.received_at);
  const item = { type: 'auto-flow', key: 'auto-flow', approval: decision } as const;
  return [{ item, date, dateKey: 'WorkflowDate:auto-flow', mergeable: true }, ...entries];
}

const getCommentEntry = (comment: RequestComment): ActivityEntry => ({
  item: { type: 'comment', key: `Comment:${comment.id}`, comment },
  date: toDate(comment.created_at),
  dateKey: `WorkflowDate:Comment:${comment.id}`,
  mergeable: true,
});

const timeOf = ({ date }: ActivityEntry): number => date?.valueOf() ?? 0;

/** Inserts the comments between the steps by time. A comment comes above steps of the same time. */
function mergeComments(workflow: ActivityEntry[], comments: ActivityEntry[]): ActivityEntry[] {
  const undated = comments.filter(({ date }) => !date);
  const dated = comments
    .filter(({ date }) => date)
    .sort((one, other) => timeOf(other) - timeOf(one));
  const merged = [...undated];
  for (const entry of workflow) {
    while (entry.mergeable && entry.date && dated[0] && timeOf(dated[0]) >= timeOf(entry)) {
      merged.push(...dated.splice(0, 1));
    }
    merged.push(entry);
  }
  return [...merged, ...dated];
}

const getDayLabel = (date: Dayjs, t: Translate, today: Dayjs): string =>
  date.isSame(today, 'day') ? t('label.today') : date.format(DATE_FORMAT);

/** Inserts a date line above the first entry of each day. */
function insertDates(entries: ActivityEntry[], t: Translate, today: Dayjs): RequestActivityItem[] {
  let day: Dayjs | undefined;
  return entries.flatMap(({ item, date, dateKey }) => {
    if (!date || (day && date.isSame(day, 'day'))) return [item];
    day = date;
    return [{ type: 'date-separator', key: dateKey, label: getDayLabel(date, t, today) }, item];
  });
}

/** Returns the history of a request, newest first: steps, comments and automatic decisions. */
export function getRequestActivityItems(
  details: RequestDetails,
  t: Translate,
  today = dayjs(),
): RequestActivityItem[] {
  const comments = details.comments ?? [];
  const hasHappened =
    Boolean(details.approvals?.length || comments.length) ||
    getAutomaticDecision(details) !== undefined;
  if (!hasHappened) return [];
  const workflow = getWorkflowEntries(details, t);
  return insertDates(mergeComments(workflow, comments.map(getCommentEntry)), t, today);
}

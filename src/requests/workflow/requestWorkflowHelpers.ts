/*
 * Turns the steps of a request's approval workflow, and the decisions that rules took
 * automatically, into the texts, avatars and badges that stand for them on a screen. An item is
 * either a step object or one of two fixed strings, and the functions that take an item tell these
 * apart before they read any member. Two small checks, for delegation and for skipping, feed the
 * choice of the name and of the badge, so the name and the badge of a delegated step agree.
 * Nothing is kept between calls, so their order doesn't matter.
 */
import dayjs from 'dayjs';
import type { ApprovalStep, RequestPerson } from '@/data/requests/RequestDetails';
import type { AvatarProps } from '@/design-system/Avatar/Avatar';
import type { BadgeAppearance, BadgeVariant } from '@/design-system/Badge/badgeText';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { type Translate, t as translate } from '@/i18n/i18n';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { getJobAndCode, getLocalizedFullName } from '@/utils/personNames';
import { getPhotoAddress } from '../lists/RequestEmployeeCard/getPhotoAddress';

/** An approval step, or a decision that a workflow rule took automatically. */
export type WorkflowItem = ApprovalStep | 'auto-approval' | 'auto-reject';

export type WorkflowPersonContent = {
  title: string;
  description: string;
  avatarVariant: AvatarProps['variant'];
  avatarColor: AvatarProps['color'];
  avatarIcon: string;
  avatarName?: string;
  avatarSource?: string;
};

export type WorkflowBadge = { appearance: BadgeAppearance; text: string; variant: BadgeVariant };
export type WorkflowNote = { text: string; date?: string };

type Moment = string | null | undefined;

/**
 * The test for an empty moment comes first because `dayjs(undefined)` means the current time: a
 * missing date would otherwise be shown as today's.
 */
export const formatRequestWorkflowDateTime = (
  moment: Moment,
  format = 'MMM D, YYYY h:mm A',
): string => (moment ? dayjs(moment).format(format) : '');

/**
 * Differs from the function above in its default format only. A local time of 14:05 becomes 2:05
 * PM in English.
 */
export const formatRequestWorkflowTime = (moment: Moment, format = 'h:mm A'): string =>
  formatRequestWorkflowDateTime(moment, format);

/**
 * The date decides, not the object: a `delegated_object` without `delegated_at` doesn't count as a
 * delegation.
 */
export const getIsRequestWorkflowItemDelegated = (step: ApprovalStep): boolean =>
  Boolean(step.delegated_object?.delegated_at);

export const getIsRequestWorkflowItemSkipped = (step: ApprovalStep): boolean =>
  Boolean(step.auto_skipped_at);

/** A delegated step is shown under the name of the approver who delegated it. */
export function getRequestWorkflowItemDisplayedAssignee(step: ApprovalStep) {
  const delegator = getIsRequestWorkflowItemDelegated(step)
    ? step.delegated_object?.delegated_from
    : undefined;
  // Reached with no delegator in two cases: the step isn't delegated, or it is but
  // `delegated_from` is missing. Both fall back to the assignee.
  return delegator ?? step.assignee;
}

export function getRequestWorkflowPersonContent(
  person: RequestPerson | null | undefined,
): WorkflowPersonContent {
  // Joined with `||` rather than `??`, so that empty names are passed over too. In Arabic, a
  // `name_ar` of '' and a `name` of 'Sara' give 'Sara'.
  const title = (isLocaleIsAR() && person?.name_ar) || person?.name || getLocalizedFullName(person);
  // The small picture is preferred. The last `undefined` replaces null or an empty string, neither
  // of which should count as a picture.
  const avatarSource = person?.avatar_thumb || person?.avatar || undefined;
  // The picture is used only if `getPhotoAddress` finds an address for it. Otherwise the avatar
  // shows initials, for which `avatarName` repeats the title.
  return {
    title,
    description: getJobAndCode(person),
    avatarVariant: getPhotoAddress(avatarSource) ? 'image' : 'initials',
    avatarColor: 'grey',
    avatarIcon: IconEnum.User,
    avatarName: title,
    avatarSource,
  };
}

export function getRequestWorkflowItemContent(
  item: WorkflowItem,
  t: Translate = translate,
): WorkflowPersonContent {
  // Only steps are objects, so this also narrows `item` to the two strings for the lines below.
  if (typeof item === 'object') {
    return getRequestWorkflowPersonContent(getRequestWorkflowItemDisplayedAssignee(item));
  }
  const isApproval = item === 'auto-approval';
  return {
    title: t(isApproval ? 'label.auto-approval' : 'label.auto-rejection'),
    description: t('label.based_on_workflow'),
    avatarVariant: 'icon',
    avatarColor: 'grey',
    avatarIcon: isApproval ? IconEnum.Check : IconEnum.XmarkLarge,
  };
}

/** Unlike those of requests, the statuses of steps are capitalised. */
const STEP_APPEARANCES = new Map<string, BadgeAppearance>([
  ['Approved', 'success'],
  ['Pending', 'warning'],
  ['Rejected', 'danger'],
]);

/**
 * The order of the cases is a ranking: skipped comes before delegated, and both come before the
 * status. A delegated step with the status 'Approved' therefore gets the delegated badge, not the
 * green one.
 */
export function getRequestWorkflowItemBadgeConfig(
  item: WorkflowItem,
  t: Translate = translate,
): WorkflowBadge {
  if (item === 'auto-approval') {
    return { appearance: 'success', text: t('status.approved'), variant: 'primary' };
  }
  if (item === 'auto-reject') {
    return { appearance: 'danger', text: t('status.request_rejected'), variant: 'primary' };
  }
  if (getIsRequestWorkflowItemSkipped(item)) {
    return { appearance: 'info', text: t('status.skipped'), variant: 'secondary' };
  }
  if (getIsRequestWorkflowItemDelegated(item)) {
    return { appearance: 'warning', text: t('status.delegated'), variant: 'secondary' };
  }
  // The look-up is case-sensitive: 'Approved' gives a primary badge in the success colour, while
  // 'approved' or a missing status gives a secondary one in the info colour. The text is the
  // translated status in either case.
  const appearance = STEP_APPEARANCES.get(item.status ?? '');
  return {
    appearance: appearance ?? 'info',
    text: item.status_i18n ?? '',
    variant: appearance ? 'primary' : 'secondary',
  };
}

/** Describes the reminders that the approver got, and who approved on their behalf. */
export function getRequestWorkflowItemNotes(
  item: WorkflowItem,
  t: Translate = translate,
): WorkflowNote[] | undefined {
  // Automatic decisions give undefined, whereas a step without any notes gives an empty array.
  // Callers have to cope with both.
  if (typeof item !== 'object') return undefined;
  const { notifications, is_bypassed, action_by, assignee } = item;
  // One note for each reminder, in the order received. The line break in the format puts the time
  // below the day.
  const notes: WorkflowNote[] = (notifications ?? []).map((reminder) => ({
    text: t('workflow.notified', {
      actor: reminder.action_by?.name_i18n,
      target: reminder.action_for?.full_name_i18n,
    }),
    date: formatRequestWorkflowDateTime(reminder.action_at, 'MMM D, YYYY\nh:mm A'),
  }));
  // Added after the reminders, and without a date. It needs both the flag and the person who
  // acted, because the text names that person.
  if (is_bypassed && action_by) {
    notes.push({
      text: t('workflow.approved_on_behalf_of', {
        actor: action_by.name_i18n,
        target: assignee?.full_name_i18n,
      }),
    });
  }
  return notes;
}

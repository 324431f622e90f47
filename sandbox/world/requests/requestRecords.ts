import { fileRecord } from '../files.ts';
import { companyOf, getPerson, type Person } from '../people.ts';
import { personRecord } from '../personRecord.ts';
import type { World } from '../World.ts';
import { timeOf, type Words, words } from '../words.ts';
import { isOpen, isOwner, maySpeakFor } from './decisions.ts';
import { kindOf, nameOf } from './kinds.ts';
import { currentStep, findRequest } from './requestStore.ts';
import type { Comment, RequestStatus, ServiceRequest, Step } from './ServiceRequest.ts';
import { STATUS_WORDS } from './statusWords.ts';

const STEP_WORDS: Record<Step['status'], Words> = {
  Waiting: words('Waiting', 'لم يحن دوره'),
  Pending: STATUS_WORDS.pending,
  Approved: STATUS_WORDS.approved,
  Rejected: STATUS_WORDS.rejected,
  Cancelled: STATUS_WORDS.cancelled,
};

const personOf = (world: World, id: number | null) =>
  id === null ? null : personRecord(getPerson(world, id));

/** What lists and details share; a cancellation shows what it would cancel. */
function sourceRecord(world: World, request: ServiceRequest): object {
  const source = request.cancelsId === null ? request : findRequest(world, request.cancelsId);
  const kind = kindOf(source.type);
  return kind.record ? kind.record(world, source) : (source.facts as object);
}

function commonRecord(world: World, request: ServiceRequest) {
  const lastCorrection = request.corrections.at(-1);
  return {
    reason_i18n: request.reason,
    ...sourceRecord(world, request),
    id: request.id,
    sequential_id: request.sequentialId,
    status: request.status,
    status_i18n: STATUS_WORDS[request.status],
    created_at: request.createdAt,
    reason: request.reason,
    returned_for_correction_by: lastCorrection ? personOf(world, lastCorrection.byId) : null,
    cancelled_by: personOf(world, request.cancelledById),
  };
}

const requesterRecord = (world: World, person: Person) => ({
  ...personRecord(person),
  currency: { code: companyOf(world, person).currency.code },
  is_saudi_national: person.nationality === 'Saudi',
});

/** The status that a list row shows to the one whose step it is. */
export function rowStatus(request: ServiceRequest, step: Step): RequestStatus {
  return request.status === 'pending' && step.status === 'Approved' ? 'approved' : request.status;
}

/** One line of a list of requests. */
export function rowRecord(world: World, request: ServiceRequest, step = currentStep(request)) {
  return {
    id: step.id,
    request_type: request.type,
    request_type_i18n: nameOf(world, request),
    request_name_i18n: nameOf(world, request),
    status: STATUS_WORDS[rowStatus(request, step)].en,
    received_at: step.receivedAt,
    time: '',
    view_only: request.isViewOnly,
    assignee: personOf(world, step.assigneeId),
    employee: requesterRecord(world, getPerson(world, request.personId)),
    request: commonRecord(world, request),
  };
}

export const commentRecord = (world: World, comment: Comment) => {
  const file = comment.file && fileRecord(world, comment.file);
  return {
    id: comment.id,
    content: comment.content,
    created_at: comment.createdAt,
    display_time: timeOf(comment.createdAt),
    employee: personOf(world, comment.authorId),
    ...(file && {
      attachment_url: file.url,
      attachment_file_name: file.name,
      attachment_file_size: file.size,
      attachment_content_type: file.content_type,
    }),
  };
};

function stepRecord(world: World, request: ServiceRequest, step: Step, viewer: Person) {
  const isCurrent = request.status === 'pending' && step.status === 'Pending';
  return {
    id: step.id,
    assignee: personOf(world, step.assigneeId),
    received_at: step.receivedAt,
    action_at: step.actionAt,
    status: step.status,
    status_i18n: STEP_WORDS[step.status],
    approval_step: request.steps.indexOf(step) + 1,
    action_by: personOf(world, step.actionById),
    can_bypass: isCurrent && maySpeakFor(world, viewer, step.assigneeId),
    can_notify:
      isCurrent &&
      step.assigneeId !== viewer.id &&
      (isOwner(request, viewer) || maySpeakFor(world, viewer, step.assigneeId)),
    is_bypassed: step.isBypassed,
    is_visible: true,
    notifications: step.reminders.map(({ byId, at }) => ({
      action_by: personOf(world, byId),
      action_for: personOf(world, step.assigneeId),
      action_at: at,
    })),
    is_action_by_automation: false,
    delegated_object: null,
    auto_skipped_at: null,
  };
}

/** A whole request, with what its viewer may do about it. */
export function detailsRecord(world: World, request: ServiceRequest, viewer: Person): object {
  const cancelled = request.cancelsId === null ? null : findRequest(world, request.cancelsId);
  const details = cancelled ? {} : kindOf(request.type).details?.(world, request);
  const step = currentStep(request);
  const isTheirTurn =
    request.status === 'pending' && step.assigneeId === viewer.id && !request.isViewOnly;
  const isUndecided = request.steps.every(({ status }) => status !== 'Approved');
  const owns = isOwner(request, viewer);
  const isCancellable = isOpen(request) || (request.status === 'approved' && !cancelled);
  return {
    metadata: {},
    ...commonRecord(world, request),
    ...details,
    request_type: request.type,
    request_type_i18n: nameOf(world, request),
    approved_at: request.approvedAt,
    created_by: personOf(world, request.createdById),
    employee: requesterRecord(world, getPerson(world, request.personId)),
    approval: { id: step.id },
    approvals: request.steps.map((each) => stepRecord(world, request, each, viewer)),
    comments: request.comments.map((comment) => commentRecord(world, comment)),
    attachments: request.attachments.map((file) => fileRecord(world, file)),
    can_take_action: isTheirTurn,
    can_return_for_correction: isTheirTurn && !cancelled,
    can_update:
      owns &&
      !cancelled &&
      (request.status === 'pending_for_correction' ||
        (request.status === 'pending' && isUndecided)),
    can_cancel: (owns || viewer.isSuperAdmin) && isCancellable,
    can_add_comment: true,
    view_only: request.isViewOnly,
    is_cancellation_request: cancelled !== null,
    request: cancelled && detailsRecord(world, cancelled, viewer),
    request_corrections: request.corrections.map(({ byId, reason, at }) => ({
      employee: personOf(world, byId),
      reason,
      time: at,
    })),
  };
}

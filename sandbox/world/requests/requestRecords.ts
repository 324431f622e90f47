import type { RequestStatus } from '../../../src/data/requests/RequestStatus.ts';
import { eitherForm } from '../eitherForm.ts';
import { fileRecord, type StoredFile } from '../files.ts';
import { companyOf, getPerson, type Person } from '../people.ts';
import type { World } from '../World.ts';
import { timeOf, type Words, type Written, words } from '../words.ts';
import { isOpen, isOwner, maySpeakFor } from './decisions.ts';
import { kindOf, nameOf } from './kinds.ts';
import { listedPerson, requestPerson } from './requestPeople.ts';
import { currentStep, findRequest } from './requestStore.ts';
import type { Comment, ServiceRequest, Step } from './ServiceRequest.ts';
import { STATUS_WORDS } from './statusWords.ts';

const STEP_WORDS: Record<Step['status'], Words> = {
  Waiting: words('Waiting', 'لم يحن دوره'),
  Pending: STATUS_WORDS.pending,
  Approved: STATUS_WORDS.approved,
  Rejected: STATUS_WORDS.rejected,
  Cancelled: STATUS_WORDS.cancelled,
};

const personOf = (world: World, id: number | null) =>
  id === null ? null : requestPerson(getPerson(world, id));

const nameRecord = (world: World, id: number | null | undefined) =>
  id ? { name: getPerson(world, id).name } : null;

const currencyOf = (world: World, person: Person) => ({
  code: companyOf(world, person).currency.code,
});

/** The members that depend on the request's kind. */
function factsOf(world: World, request: ServiceRequest): object {
  const { record } = kindOf(request.type);
  return record ? record(world, request) : (request.facts as object);
}

/** What every request has, in lists and in its details. */
const headRecord = (request: ServiceRequest) => ({
  id: request.id,
  sequential_id: request.sequentialId,
  status: request.status,
  status_i18n: STATUS_WORDS[request.status],
  created_at: request.createdAt,
  reason: request.reason,
});

/** The status that a list row shows to the one whose step it is. */
export function rowStatus(request: ServiceRequest, step: Step): RequestStatus {
  return request.status === 'pending' && step.status === 'Approved' ? 'approved' : request.status;
}

/** The few facts of its kind that a list shows; a cancellation has those of what it would cancel. */
function listedFacts(world: World, request: ServiceRequest) {
  const source = request.cancelsId === null ? request : findRequest(world, request.cancelsId);
  const { listed = [], listedOnly, cancellationMetadata = [] } = kindOf(source.type);
  const facts = Object.entries(factsOf(world, source));
  const pick = (names: readonly string[]) =>
    Object.fromEntries(facts.filter(([name]) => names.includes(name)));
  const hidden = source === request ? [] : cancellationMetadata;
  return {
    ...pick(['reason_i18n', ...listed].filter((name) => !hidden.includes(name))),
    ...(hidden.length > 0 && { metadata: pick(hidden) }),
    ...listedOnly?.(world, source),
  };
}

/** One line of a list of requests. */
export function rowRecord(world: World, request: ServiceRequest, step = currentStep(request)) {
  const person = getPerson(world, request.personId);
  return {
    id: step.id,
    request_type: request.type,
    request_type_i18n: nameOf(world, request),
    request_name_i18n: nameOf(world, request),
    status: STATUS_WORDS[rowStatus(request, step)].en,
    received_at: step.receivedAt,
    time: '',
    view_only: request.isViewOnly,
    assignee: listedPerson(getPerson(world, step.assigneeId)),
    employee: { ...listedPerson(person), currency: currencyOf(world, person) },
    request: {
      reason_i18n: request.reason,
      ...listedFacts(world, request),
      ...headRecord(request),
      returned_for_correction_by: nameRecord(world, request.corrections.at(-1)?.byId),
      cancelled_by: nameRecord(world, request.cancelledById),
    },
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

/** The size of a file is a number of bytes, or a text to show. */
function attachmentRecord(world: World, stored: StoredFile) {
  const file = fileRecord(world, stored);
  const kilobytes = `${(file.size / 1024).toFixed(1)} KB`;
  return { ...file, size: eitherForm(file.id, file.size, kilobytes) };
}

function stepRecord(world: World, request: ServiceRequest, step: Step, viewer: Person) {
  const isCurrent = request.status === 'pending' && step.status === 'Pending';
  return {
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

/** All that its kind says about a request. */
const kindRecord = (world: World, request: ServiceRequest) => ({
  ...factsOf(world, request),
  ...kindOf(request.type).details?.(world, request),
});

/** What was filed. */
const filedRecord = (world: World, request: ServiceRequest) => ({
  ...headRecord(request),
  approved_at: request.approvedAt,
  attachments: request.attachments.map((file) => attachmentRecord(world, file)),
});

/**
 * The facts of the request to be cancelled are either members of the cancellation itself or of its
 * `request`.
 */
function cancellationRecord(world: World, { id, reason }: ServiceRequest, source: ServiceRequest) {
  const { reason_i18n = source.reason, ...facts } = kindRecord(world, source) as {
    reason_i18n?: Written | null;
  };
  const request = { ...filedRecord(world, source), reason_i18n };
  return {
    ...eitherForm(id, { request: { ...facts, ...request } }, { ...facts, request }),
    reason_i18n: reason,
  };
}

/** A whole request, with what its viewer may do about it. */
export function detailsRecord(world: World, request: ServiceRequest, viewer: Person): object {
  const cancelled = request.cancelsId === null ? null : findRequest(world, request.cancelsId);
  const person = getPerson(world, request.personId);
  const step = currentStep(request);
  const isTheirTurn =
    request.status === 'pending' && step.assigneeId === viewer.id && !request.isViewOnly;
  const isUndecided = request.steps.every(({ status }) => status !== 'Approved');
  const owns = isOwner(request, viewer);
  const isCancellable = isOpen(request) || (request.status === 'approved' && !cancelled);
  return {
    ...(cancelled
      ? cancellationRecord(world, request, cancelled)
      : { reason_i18n: request.reason, ...kindRecord(world, request) }),
    ...filedRecord(world, request),
    request_type: request.type,
    request_type_i18n: nameOf(world, request),
    created_by: personOf(world, request.createdById),
    employee: { ...requestPerson(person), currency: currencyOf(world, person) },
    approval: { id: step.id },
    approvals: request.steps.map((each) => stepRecord(world, request, each, viewer)),
    comments: request.comments.map((comment) => commentRecord(world, comment)),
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
    request_corrections: request.corrections.map(({ byId, reason, at }) => ({
      employee: personOf(world, byId),
      reason,
      time: at,
    })),
  };
}

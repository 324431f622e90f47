import { nowText } from '../clock.ts';
import { getPerson, type Person, subordinatesOf } from '../people.ts';
import { refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { type Written, words } from '../words.ts';
import { fileRequest } from './fileRequest.ts';
import { kindOf } from './kinds.ts';
import { tellApprover, tellRequester } from './requestNews.ts';
import {
  addComment,
  currentStep,
  findByApproval,
  findRequest,
  listRequests,
} from './requestStore.ts';
import type { ServiceRequest, Step } from './ServiceRequest.ts';

const DECIDED = words(
  'Somebody has decided on this request already.',
  'تم اتخاذ قرار بشأن هذا الطلب بالفعل.',
);
const NOT_YOURS = words('This request does not wait for you.', 'هذا الطلب ليس بانتظار موافقتك.');
const NOT_ALLOWED = words('You may not do this.', 'لا يمكنك القيام بذلك.');

/** Whether somebody may decide in place of the approver (`assigneeId`). */
export const maySpeakFor = (world: World, viewer: Person, assigneeId: number): boolean =>
  viewer.id !== assigneeId &&
  (viewer.isSuperAdmin || subordinatesOf(world, viewer).some(({ id }) => id === assigneeId));

function requireOpen(request: ServiceRequest, step: Step) {
  if (request.status !== 'pending' || step.status !== 'Pending') refuse(DECIDED);
}

function decide(world: World, step: Step, viewer: Person, status: 'Approved' | 'Rejected') {
  step.status = status;
  step.actionAt = nowText(world);
  step.actionById = viewer.id;
}

/** `prepare` runs after all checks and before the approval takes effect. */
export function approve(world: World, viewer: Person, approvalId: number, prepare = () => {}) {
  const { request, step } = findByApproval(world, approvalId);
  requireOpen(request, step);
  if (step.assigneeId !== viewer.id) refuse(NOT_YOURS);
  prepare();
  pass(world, request, step, viewer);
}

/** Approves in the place of the assignee. */
export function bypass(world: World, viewer: Person, approvalId: number, prepare = () => {}) {
  const { request, step } = findByApproval(world, approvalId);
  requireOpen(request, step);
  if (!maySpeakFor(world, viewer, step.assigneeId)) refuse(NOT_ALLOWED);
  prepare();
  step.isBypassed = true;
  pass(world, request, step, viewer);
}

/** Marks a step as approved. Then the next step begins, or the request is approved. */
export function pass(world: World, request: ServiceRequest, step: Step, viewer: Person) {
  decide(world, step, viewer, 'Approved');
  const next = request.steps.find(({ status }) => status === 'Waiting');
  if (next) {
    next.status = 'Pending';
    next.receivedAt = nowText(world);
    tellApprover(world, request, next);
    return;
  }
  request.status = 'approved';
  request.approvedAt = nowText(world);
  tellRequester(world, request, 'request_approved');
  if (request.cancelsId !== null) {
    cancelNow(world, findRequest(world, request.cancelsId), getPerson(world, request.personId));
  } else {
    kindOf(request.type).onApproved?.(world, request);
  }
}

export function reject(world: World, viewer: Person, approvalId: number, reason: Written) {
  const { request, step } = findByApproval(world, approvalId);
  requireOpen(request, step);
  if (step.assigneeId !== viewer.id) refuse(NOT_YOURS);
  decide(world, step, viewer, 'Rejected');
  request.status = 'rejected';
  tellRequester(world, request, 'request_rejected');
  if (reason) addComment(world, request, viewer, reason);
  if (request.cancelsId === null) kindOf(request.type).onRejected?.(world, request);
}

export function returnForCorrection(
  world: World,
  viewer: Person,
  request: ServiceRequest,
  reason: Written,
) {
  const step = currentStep(request);
  requireOpen(request, step);
  if (step.assigneeId !== viewer.id) refuse(NOT_YOURS);
  request.status = 'pending_for_correction';
  request.corrections.push({ byId: viewer.id, reason, at: nowText(world) });
  tellRequester(world, request, 'request_pending_for_correction');
}

export function remind(world: World, viewer: Person, approvalId: number) {
  const { request, step } = findByApproval(world, approvalId);
  requireOpen(request, step);
  step.reminders.push({ byId: viewer.id, at: nowText(world) });
  tellApprover(world, request, step);
}

export const isOwner = (request: ServiceRequest, viewer: Person) =>
  [request.personId, request.createdById].includes(viewer.id);

export const isOpen = ({ status }: ServiceRequest) =>
  status === 'pending' || status === 'pending_for_correction';

export function cancel(world: World, viewer: Person, request: ServiceRequest) {
  if (!isOwner(request, viewer) && !viewer.isSuperAdmin) refuse(NOT_ALLOWED);
  if (!isOpen(request) && !(viewer.isSuperAdmin && request.status === 'approved')) refuse(DECIDED);
  cancelNow(world, request, viewer);
}

function cancelNow(world: World, request: ServiceRequest, viewer: Person) {
  request.status = 'cancelled';
  request.cancelledById = viewer.id;
  const step = request.steps.find(({ status }) => status === 'Pending');
  if (step) step.status = 'Cancelled';
  if (request.cancelsId === null) kindOf(request.type).onCancelled?.(world, request);
}

/** An approved request stays until somebody approves its cancellation. */
export function askToCancel(
  world: World,
  viewer: Person,
  request: ServiceRequest,
  reason: Written,
): ServiceRequest {
  if (!isOwner(request, viewer) && !viewer.isSuperAdmin) refuse(NOT_ALLOWED);
  if (request.status !== 'approved') {
    refuse(words('Only an approved request needs this.', 'هذا الإجراء للطلبات الموافق عليها فقط.'));
  }
  if (listRequests(world).some((other) => other.cancelsId === request.id && isOpen(other))) {
    refuse(words('You have asked for this already.', 'سبق أن طلبت ذلك.'));
  }
  return fileRequest(world, {
    type: request.type.replace(/Request$/, 'CancellationRequest'),
    person: getPerson(world, request.personId),
    createdBy: viewer,
    facts: {},
    reason,
    cancelsId: request.id,
  });
}

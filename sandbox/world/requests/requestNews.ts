import { eitherForm } from '../eitherForm.ts';
import { notify } from '../notifications.ts';
import { getPerson } from '../people.ts';
import type { World } from '../World.ts';
import { type Words, words } from '../words.ts';
import { nameOf } from './kinds.ts';
import type { ServiceRequest, Step } from './ServiceRequest.ts';

const SPEND_TYPES = ['ExpenseReportRequest', 'CashAdvanceRequest', 'BusinessTravelRequest'];

function targetOf({ id, type, personId, facts }: ServiceRequest) {
  const isSpending = SPEND_TYPES.includes(type);
  const { association_id } = facts as { association_id?: number | null };
  return {
    id,
    class_name: type,
    employee_id: personId,
    sub_type: isSpending ? type : undefined,
    // The id of a pay run is either here or only in the lists.
    association_id: isSpending ? association_id : eitherForm(id, association_id, undefined),
  };
}

/** Tells an approver that something waits for them. */
export function tellApprover(world: World, request: ServiceRequest, { assigneeId }: Step) {
  const { name } = getPerson(world, request.personId);
  const kind = nameOf(world, request);
  notify(world, getPerson(world, assigneeId), {
    category: 'visible_approval',
    // The kind first: lists cut long texts.
    title: words(`${kind.en}, asked for by ${name.en}`, `${kind.ar}: طلب من ${name.ar}`),
    aboutId: request.personId,
    data: targetOf(request),
  });
}

const OUTCOMES = {
  request_approved: words('was approved', 'تمت الموافقة على'),
  request_rejected: words('was rejected', 'تم رفض'),
  request_pending_for_correction: words('needs a correction', 'يحتاج إلى تصحيح'),
} satisfies Record<string, Words>;

/** Tells somebody what became of their request. */
export function tellRequester(
  world: World,
  request: ServiceRequest,
  category: keyof typeof OUTCOMES,
) {
  const kind = nameOf(world, request);
  const outcome = OUTCOMES[category];
  notify(world, getPerson(world, request.personId), {
    category,
    title: words(
      `${kind.en} #${request.sequentialId} ${outcome.en}`,
      `${outcome.ar} طلب ${kind.ar} #${request.sequentialId}`,
    ),
    data: targetOf(request),
  });
}

/*
 * Gathers what is shown beside a leave request: its costs, who else in the team is away, and which
 * steps about the return are open. `leaveDetails` previews the stored facts again on each call, so
 * the costs follow the current balance. `resumptionKeys` judges by the world's own today, not the
 * real date.
 */
import { today } from '../attendance.ts';
import { type Day, daysBetween } from '../days.ts';
import { colleaguesOf, getPerson, type Person } from '../people.ts';
import type { ResumptionFacts } from '../requests/kinds/leaveResumption.ts';
import { requestPerson } from '../requests/requestPeople.ts';
import { isStanding, requestsOf } from '../requests/requestStore.ts';
import { STATUS_WORDS } from '../requests/statusWords.ts';
import type { World } from '../World.ts';
import { type LeaveRequest, leavesOf } from './balances.ts';
import type { LeaveFacts } from './LeaveFacts.ts';
import { previewLeave } from './leavePreview.ts';

/**
 * Comparing days as text works because they are written year first.
 */
const later = (one: Day, other: Day) => (one > other ? one : other);
const earlier = (one: Day, other: Day) => (one < other ? one : other);

/** Colleagues under the same manager who are away at the same time. */
function teamOnLeave(world: World, person: Person, { from, to }: LeaveFacts) {
  // The team is everyone with the same `managerId`, without the person. A colleague with several
  // matching leaves appears once for each.
  return colleaguesOf(world, person)
    .filter(({ id, managerId }) => id !== person.id && managerId === person.managerId)
    .flatMap((colleague) =>
      leavesOf(world, colleague).flatMap(({ status, facts }) => {
        const isShown = status === 'approved' || status === 'pending';
        // Both ends count, so a leave ending on the day this one begins still overlaps. For leaves
        // of the 3rd to 10th and the 8th to 15th, the overlap runs from the 8th to the 10th.
        if (!isShown || facts.to < from || facts.from > to) return [];
        return {
          ...requestPerson(colleague),
          from: facts.from,
          to: facts.to,
          overlap_from: later(facts.from, from),
          overlap_to: earlier(facts.to, to),
          status,
          status_i18n: STATUS_WORDS[status],
        };
      }),
    );
}

/** What may follow an approved leave: longer, back earlier, or a confirmation of the return. */
export function resumptionKeys(world: World, { status, facts }: LeaveRequest) {
  const day = today(world);
  // A confirmed return closes all three options. For an approved leave from the 10th to the 14th,
  // the 9th allows only an extension, the 12th can also allow an early return, and the 15th only a
  // confirmation.
  const isAway = status === 'approved' && facts.resumedOn === null;
  return {
    extend: isAway && day <= facts.to,
    early_return: isAway && facts.from <= day && day <= facts.to && daysBetween(day, facts.to) > 0,
    confirm: isAway && day > facts.to,
  };
}

/** Whether a request about the return from this leave is waiting or approved. */
const isReturnFiled = (world: World, { id, personId }: LeaveRequest) =>
  requestsOf<ResumptionFacts>(world, { id: personId }, 'LeaveResumptionRequest').some(
    (request) => request.facts.leaveId === id && isStanding(request),
  );

/** What approver and employee want to know before they decide. */
export function leaveDetails(world: World, request: LeaveRequest) {
  const person = getPerson(world, request.personId);
  const { facts } = request;
  // The request's own id goes along, as in `planLeave`, so that it can be left out when its own
  // cost is worked out. Pay rates are taken out to be returned under another name, while the leave
  // type and the pregnancy value are dropped.
  const { pay_rates, leave_type, allowed_pregnancy_sick_leave, ...costs } = previewLeave(
    world,
    person,
    facts,
    request.id,
  );
  // `confirm` is left out here, so callers who need it must ask `resumptionKeys` themselves.
  const { extend, early_return } = resumptionKeys(world, request);
  // The costs come first so that the fields named below win over any of the same name. A wanted
  // ticket counts the employee too: two family ids make three tickets.
  return {
    ...costs,
    leave_pay_rates: pay_rates,
    toil_balance_deduction_enabled: facts.usesToilFirst,
    leave_resumption_keys: { extend, early_return },
    is_resumption_applied: isReturnFiled(world, request),
    team_on_leave: teamOnLeave(world, person, facts),
    active_loans: [],
    assets: [],
    ticket_info: facts.wantsTicket
      ? { family_details: [], number_of_tickets: 1 + facts.ticketFamilyIds.length }
      : null,
  };
}

/*
 * Sorts a person's leaves into what is going on, what is coming and what is over. The resumption
 * date decides between the first two and the last: an approved leave without one stays in the
 * summary, however long ago it ended. Both views are computed afresh from the filed requests, and
 * the history adds the generated leaves of earlier years.
 */
import { today } from '../attendance.ts';
import type { Person } from '../people.ts';
import type { World } from '../World.ts';
import { balanceOf, type LeaveRequest, leavesOf } from './balances.ts';
import { resumptionKeys } from './leaveDetails.ts';
import { ANNUAL, getLeaveLabel } from './leaveTypes.ts';
import { pastLeavesOf } from './pastLeaves.ts';

function summaryEntry(world: World, request: LeaveRequest) {
  const { id, facts } = request;
  const keys = resumptionKeys(world, request);
  // Days are year-first text, so comparing them as text orders them by date; a leave that starts
  // today is already running and its days count as deducted, not reserved.
  const isRunning = facts.from <= today(world);
  // The two lists of leaveSummary are told apart by this exact text, so it must stay the same in
  // all three places.
  const away = isRunning ? 'Currently on leave' : 'Upcomming';
  return {
    id,
    leave_type: getLeaveLabel(facts.typeId),
    start_date: facts.from,
    end_date: facts.to,
    applied_days: facts.days,
    deducted_balance: isRunning ? facts.days : 0,
    reserved_balance: isRunning ? 0 : facts.days,
    // The client only compares these texts and shows its own, so they are always English.
    status: keys.confirm ? 'Unconfirmed return from leave' : away,
    leave_resumption_keys: { confirm: keys.confirm },
  };
}

/** The year's annual balance, who is away and who will be. */
export function leaveSummary(world: World, person: Person) {
  const { entitled, used, left } = balanceOf(world, person, ANNUAL);
  // The filter yields a new array, so sorting it doesn't disturb the list that leavesOf returned.
  const away = leavesOf(world, person)
    .filter(({ status, facts }) => status === 'approved' && facts.resumedOn === null)
    .sort((one, other) => one.facts.from.localeCompare(other.facts.from));
  const entries = away.map((request) => summaryEntry(world, request));
  return {
    annual_leave: {
      annual_leave_days: entitled,
      year_starting_balance: entitled,
      used,
      pending: entitled - used,
      // The balance after all waiting requests.
      year_end_balance: left,
    },
    running_leaves: entries.filter(({ status }) => status !== 'Upcomming'),
    upcomming_leaves: entries.filter(({ status }) => status === 'Upcomming'),
  };
}

/** Leaves that are over. Until somebody has confirmed the return, they count as away. */
export function leaveHistory(world: World, person: Person, year?: string, typeId?: number) {
  const filed = leavesOf(world, person)
    .filter(
      ({ status, facts }) =>
        status === 'approved' && facts.to < today(world) && facts.resumedOn !== null,
    )
    .map((request) => ({
      id: request.id,
      typeId: request.facts.typeId,
      name: getLeaveLabel(request.facts.typeId),
      from: request.facts.from,
      to: request.facts.to,
      return_date: request.facts.resumedOn,
      applied_days: request.facts.days,
      deducted_balance: request.facts.days,
    }));
  // The year is matched against the first day only: a leave from 2023-12-28 to 2024-01-03 belongs
  // to 2023.
  return [...filed, ...pastLeavesOf(world, person)]
    .filter(
      (leave) => (!year || leave.from.startsWith(year)) && (!typeId || leave.typeId === typeId),
    )
    .sort((one, other) => other.from.localeCompare(one.from));
}

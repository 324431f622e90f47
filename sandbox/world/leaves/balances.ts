import { type Amendment, amend } from '../amend.ts';
import { today } from '../attendance.ts';
import type { Day } from '../days.ts';
import { findRole, type Person } from '../people.ts';
import { requestsOf } from '../requests/requestStore.ts';
import type { ServiceRequest } from '../requests/ServiceRequest.ts';
import { type World, worldState } from '../World.ts';
import type { LeaveFacts } from './LeaveFacts.ts';
import { LEAVE_TYPES, type LeaveType } from './leaveTypes.ts';

/** What leaves somebody may take, and which options the forms offer. */
type LeaveAccount = {
  /** Days a year by the key of the leave type. */
  entitlements: Record<string, number>;
  /** Days that were taken this year before the world began, by the key of the leave type. */
  takenBefore: Record<string, number>;
  /** Days of time off in lieu that may still be taken. */
  toilDays: number;
  allowsHalfDays: boolean;
  offersVacationSalary: boolean;
  /** How a sick leave affects the running sick-leave year; the approver is asked about it. */
  sickYear: {
    mustBeUpdated: boolean;
    mayBeArchived: boolean;
    startedOn: Day | null;
  };
};

const getAccounts = worldState(() => new Map<number, LeaveAccount>());

const byKey = (value: (type: LeaveType) => number) =>
  Object.fromEntries(LEAVE_TYPES.map((type) => [type.key, value(type)]));

export function leaveAccountOf(world: World, person: Person): LeaveAccount {
  const known = getAccounts(world).get(person.id);
  if (known) return known;
  const account: LeaveAccount = {
    entitlements: byKey(({ entitlement }) => entitlement),
    takenBefore: byKey(({ key }) => (key === 'annual' ? 6 : 0)),
    toilDays: 0,
    allowsHalfDays: true,
    offersVacationSalary: true,
    sickYear: { mustBeUpdated: false, mayBeArchived: false, startedOn: null },
  };
  getAccounts(world).set(person.id, account);
  return account;
}

export type LeaveRequest = ServiceRequest<LeaveFacts>;

export const leavesOf = (world: World, person: Person): LeaveRequest[] =>
  requestsOf(world, person, 'LeaveRequest');

const RESERVING = ['pending', 'pending_for_correction'];

/** The year's days of one leave type. Waiting requests reserve theirs, `except` for one that is being changed. */
export function balanceOf(world: World, person: Person, type: LeaveType, except?: number) {
  const account = leaveAccountOf(world, person);
  const year = today(world).slice(0, 4);
  const leaves = leavesOf(world, person).filter(
    ({ id, facts }) =>
      id !== except && facts.typeId === type.id && facts.from.startsWith(year) && !facts.isArchived,
  );
  const sum = (statuses: string[], pick: (facts: LeaveFacts) => number) =>
    leaves
      .filter(({ status }) => statuses.includes(status))
      .reduce((total, { facts }) => total + pick(facts), 0);
  const entitled = account.entitlements[type.key] ?? 0;
  const fromBalance = ({ days, toilDays }: LeaveFacts) => days - toilDays;
  const used = (account.takenBefore[type.key] ?? 0) + sum(['approved'], fromBalance);
  const reserved = sum(RESERVING, fromBalance);
  return { entitled, used, reserved, left: entitled - used - reserved };
}

export function toilOf(world: World, person: Person, except?: number) {
  const leaves = leavesOf(world, person).filter(({ id }) => id !== except);
  const sum = (statuses: string[]) =>
    leaves
      .filter(({ status }) => statuses.includes(status))
      .reduce((total, { facts }) => total + facts.toilDays, 0);
  const booked = sum(RESERVING);
  return { available: leaveAccountOf(world, person).toilDays - sum(['approved']), booked };
}

/** Changes what people may take, by their name in the scenario or their id. */
type LeaveChanges = Record<string, Amendment<LeaveAccount>>;

export function changeLeaves(world: World, changes: LeaveChanges) {
  for (const [role, change] of Object.entries(changes)) {
    amend(leaveAccountOf(world, findRole(world, role)), change, `leaves.${role}`);
  }
}

/*
 * Checks a wished leave and turns it into the full facts of a request. The checks run from cheap
 * to costly: dates, overlap, Seha id, then the previewed balance, and the first that fails refuses
 * the leave. Nothing is stored here.
 */
import type { Person } from '../people.ts';
import { refuse } from '../Refusal.ts';
import { isStanding } from '../requests/requestStore.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import { type LeaveRequest, leavesOf } from './balances.ts';
import { type LeaveFacts, NO_EXTRAS } from './LeaveFacts.ts';
import { type LeavePlan, previewLeave } from './leavePreview.ts';
import { ANNUAL, getLeaveType } from './leaveTypes.ts';

type LeaveWish = LeavePlan & Partial<LeaveFacts>;

/** Leaves for the first and the second half of the same day don't overlap. */
const overlaps = (leave: LeaveFacts, wish: LeaveWish): boolean =>
  leave.resumedOn === null &&
  leave.from <= wish.to &&
  leave.to >= wish.from &&
  !(leave.half && wish.half && leave.half !== wish.half);

/** Returns the facts of a leave, or refuses it. `changed` is the request that it replaces. */
export function planLeave(
  world: World,
  person: Person,
  wish: LeaveWish,
  changed?: LeaveRequest,
): LeaveFacts {
  if (wish.to < wish.from) {
    refuse(words('The last day lies before the first one.', 'آخر يوم يسبق أول يوم.'));
  }
  // The replaced request is skipped, or a change would clash with its own old dates. Leaves whose
  // return is confirmed no longer block a period.
  const isTaken = leavesOf(world, person).some(
    (leave) => leave.id !== changed?.id && isStanding(leave) && overlaps(leave.facts, wish),
  );
  if (isTaken) {
    refuse(
      words('There is another leave request in this period.', 'يوجد طلب إجازة آخر في هذه الفترة.'),
    );
  }
  if (getLeaveType(wish.typeId).isSehaIdRequired && !wish.sehaId) {
    refuse(words('The Seha leave ID is missing.', 'رقم إجازة صحة مطلوب.'));
  }
  const costs = previewLeave(world, person, wish, changed?.id);
  // Only annual leave is held to its balance, and using it up to exactly zero is allowed.
  if (costs.leave_type.leave_type === ANNUAL.key && costs.pending_balance < 0) {
    refuse(words('Your annual balance has too few days.', 'رصيدك السنوي لا يكفي.'));
  }
  // Later spreads win: the wish overrides the defaults, and the previewed day counts override
  // whatever the wish carried.
  return {
    ...NO_EXTRAS,
    ...wish,
    days: costs.applied_days,
    toilDays: costs.total_toil_deducted_and_reserved_balance,
  };
}

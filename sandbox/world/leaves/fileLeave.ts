import type { Person } from '../people.ts';
import { refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import { type LeaveRequest, leavesOf } from './balances.ts';
import { type LeaveFacts, NO_EXTRAS } from './LeaveFacts.ts';
import { type LeavePlan, previewLeave } from './leavePreview.ts';
import { getLeaveType } from './leaveTypes.ts';

type LeaveWish = LeavePlan & Partial<LeaveFacts>;

/** Turns a form into a leave's facts, or says why it can't be. `changed` is the request that it replaces. */
export function planLeave(
  world: World,
  person: Person,
  wish: LeaveWish,
  changed?: LeaveRequest,
): LeaveFacts {
  if (wish.to < wish.from) {
    refuse(words('The last day lies before the first one.', 'آخر يوم يسبق أول يوم.'));
  }
  const overlapping = leavesOf(world, person).some(
    ({ id, status, facts }) =>
      id !== changed?.id &&
      ['pending', 'approved', 'pending_for_correction'].includes(status) &&
      facts.resumedOn === null &&
      facts.from <= wish.to &&
      facts.to >= wish.from &&
      !(facts.half && wish.half && facts.half !== wish.half),
  );
  if (overlapping) {
    refuse(
      words('There is another leave request in this period.', 'يوجد طلب إجازة آخر في هذه الفترة.'),
    );
  }
  if (getLeaveType(wish.typeId).isSehaIdRequired && !wish.sehaId) {
    refuse(words('The Seha leave ID is missing.', 'رقم إجازة صحة مطلوب.'));
  }
  const costs = previewLeave(world, person, wish, changed?.id);
  return {
    ...NO_EXTRAS,
    ...wish,
    days: costs.applied_days,
    toilDays: costs.total_toil_deducted_and_reserved_balance,
  };
}

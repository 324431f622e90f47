/*
 * Prices a planned leave without storing anything. The plan's dates become a day count, TOIL
 * covers what it can if the plan asks for that, and the rest is charged to the type's balance.
 * That same remainder is spread over the pay rates, starting after the days already used.
 */
import { type Day, daysBetween } from '../days.ts';
import type { Person } from '../people.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import { balanceOf, leaveAccountOf, toilOf } from './balances.ts';
import type { Half } from './LeaveFacts.ts';
import { getLeaveType, type LeaveType } from './leaveTypes.ts';

export type LeavePlan = {
  typeId: number;
  from: Day;
  to: Day;
  half: Half | null;
  usesToilFirst: boolean;
};

/**
 * Both ends count, so the 5th to the 7th is 3 days; a half day is 0.5 whatever the dates say.
 */
export const countDays = ({ from, to, half }: Pick<LeavePlan, 'from' | 'to' | 'half'>) =>
  half ? 0.5 : daysBetween(from, to) + 1;

/** Splits days over a type's pay rates, of which some days are used up. */
export function payRates({ payRates: rates }: LeaveType, used: number, days: number) {
  const split: { rate: number; days: number }[] = [];
  // With 25 sick days used and 10 asked, the first band has 5 left at 100 and the second takes the
  // other 5 at 75.
  let skipped = used;
  let left = days;
  for (const { rate, days: size } of rates) {
    const free = Math.max(0, size - skipped);
    skipped = Math.max(0, skipped - size);
    const taken = Math.min(free, left);
    if (taken > 0) split.push({ rate, days: taken });
    left -= taken;
  }
  // Days beyond the last band keep its rate, so the split still adds up to the days asked; a type
  // without bands pays 100.
  if (left > 0) split.push({ rate: rates.at(-1)?.rate ?? 100, days: left });
  return split;
}

/** What a leave would cost; `except` names the request that it changes. */
export function previewLeave(world: World, person: Person, plan: LeavePlan, except?: number) {
  const type = getLeaveType(plan.typeId);
  const days = countDays(plan);
  const balance = balanceOf(world, person, type, except);
  const toil = toilOf(world, person, except);
  // Bookings may exceed what is available, so the free TOIL is cut at 0 before it is compared with
  // the days.
  const toilDays = plan.usesToilFirst
    ? Math.min(days, Math.max(0, toil.available - toil.booked))
    : 0;
  const deducted = days - toilDays;
  const { sickYear } = leaveAccountOf(world, person);
  const isSick = type.key === 'sick';
  const startsOn = sickYear.startedOn ?? `${plan.from.slice(0, 4)}-01-01`;
  return {
    applied_days: days,
    total_deducted_and_reserved_balance: deducted,
    total_toil_deducted_and_reserved_balance: toilDays,
    pending_balance: balance.left - deducted,
    toil_pending_balance: toil.available - toil.booked - toilDays,
    pay_rates: payRates(type, balance.used, deducted).map((rate) => ({
      ...rate,
      ...(isSick && {
        employee_leave: { from: startsOn, remaining_balance: balance.left - deducted },
      }),
    })),
    leave_type: {
      label: words(`${type.name.en} leave`, `إجازة ${type.name.ar}`),
      leave_type: type.key,
    },
    allowed_pregnancy_sick_leave: isSick && person.gender === 'female',
    update_employee_leave_required: isSick && sickYear.mustBeUpdated,
    archive_or_update_employee_leave_required: isSick && sickYear.mayBeArchived,
    active_employee_leave_from: isSick ? sickYear.startedOn : null,
  };
}

/*
 * Turns the details of a leave into balance cards, with time off in lieu first. Sick leave then
 * gets a card for each year, and any other leave gets one card unless time off in lieu covers it.
 * Values come from the opened details and from the source record behind them, which differ for a
 * cancellation.
 */
import type { ComponentProps } from 'react';
import type { LeaveBalanceCard } from '@/components/lists/LeaveBalanceCard/LeaveBalanceCard';
import { getRequestSource } from '@/data/requests/getRequestSource';
import { getPayRates } from '@/data/requests/leave/getPayRates';
import { getSickYears } from '@/data/requests/leave/getSickYears';
import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import { LeaveTypeEnum } from '@/data/requests/leave/LeaveTypeEnum';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { getLeaveType } from '@/requests/kinds/Leave/getLeaveTypeLabel';

export type LeaveDetails = Omit<RequestDetails, keyof LeaveFacts> & Partial<LeaveFacts>;

type Card = ComponentProps<typeof LeaveBalanceCard> & { id: string };

/**
 * Missing values and text that isn't a number become 0, because NaN is falsy; '2' becomes 2.
 */
const toNumber = (days: number | string | null | undefined) => Number(days ?? 0) || 0;

/** The balances from which a leave takes days, one card for each. */
export function getLeaveBalances(details: LeaveDetails, t: Translate): Card[] {
  const leave = getRequestSource<LeaveFacts>(details);
  // A cancellation repeats only some of the data of the leave that it cancels, so both are read.
  const isToilUsed = details.toil_balance_deduction_enabled ?? leave.toil_balance_deduction_enabled;
  const type = getLeaveType(details) ?? getLeaveType(leave);
  const kind = { leaveType: type?.leave_type ?? undefined, leaveName: type?.label ?? undefined };
  const rates = getPayRates(leave.leave_pay_rates);
  const toilDays = toNumber(leave.total_toil_deducted_and_reserved_balance);
  const requested = toNumber(leave.requested_days);
  const inFull = (days: number) => [{ rate: 100, days }];
  const cards: Card[] = [];

  if (isToilUsed && toilDays > 0) {
    const remaining = details.toil_pending_balance ?? leave.toil_pending_balance;
    cards.push({
      id: 'toil',
      ...kind,
      leaveName: t('label.field.time_off_in_lieu'),
      leaveDays: toilDays,
      remainingDays: toNumber(remaining),
      payBreakdown: inFull(toilDays),
    });
  }
  // This return skips the shortage check, so sick leave never gets the 'leave' card. The balance
  // left is read from the first rate of the year, and is 0 if there is none.
  if (kind.leaveType === LeaveTypeEnum.Sick) {
    const years = getSickYears(rates).map(({ from, rates: payBreakdown }) => ({
      id: `year-${from}`,
      ...kind,
      year: from,
      remainingDays: toNumber(payBreakdown[0]?.employee_leave?.remaining_balance),
      payBreakdown,
    }));
    return [...cards, ...years];
  }
  // A missing amount doesn't count as a shortage.
  const isToilShort =
    Number(leave.total_toil_deducted_and_reserved_balance ?? Number.NaN) < requested;
  // With 5 days requested, a deduction of 5 ends here, while one of 2 goes on to a second card. A
  // missing deduction gives NaN, and NaN < 5 is false, so it ends here too.
  if (isToilUsed && !isToilShort) return cards;
  const days = isToilUsed ? toNumber(leave.total_deducted_and_reserved_balance) : requested;
  cards.push({
    id: 'leave',
    ...kind,
    leaveDays: days,
    remainingDays: toNumber(leave.pending_balance),
    payBreakdown: rates.length > 0 ? rates : inFull(days),
  });
  return cards;
}

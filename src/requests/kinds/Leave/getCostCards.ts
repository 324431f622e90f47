/*
 * Turns the preview of a leave into cards that show days taken, days left and how the days are
 * paid. A sick leave gets one card for each sick-leave year. Other leaves get up to two: time off
 * in lieu first, then the leave's own balance.
 */
import type { PayRate } from '@/components/lists/LeaveBalanceCard/PayRateColumn';
import type { LeaveRequestPreview } from '@/data/requests/leave/ApplicableLeave';
import { getPayRates } from '@/data/requests/leave/getPayRates';
import { getSickYears } from '@/data/requests/leave/getSickYears';
import type { Translate } from '@/i18n/i18n';
import { roundDays } from '@/utils/roundDays';
import type { LeaveValues } from './LeaveValues';
import { isSick } from './leaveRules';

export type CostCard = {
  leaveName: string;
  leaveDays: number;
  remainingDays: number;
  payBreakdown: readonly PayRate[];
  /**
   * Set only on sick-leave cards: the start of the sick-leave year, or "0" for rates without one.
   */
  year?: string;
};

/**
 * Stands in where the preview has no pay rates for a balance.
 */
const paidInFull = (days: number) => [{ rate: 100, days }];

/** One card for each balance that the leave takes days from. */
export function getCostCards(
  t: Translate,
  leave: LeaveValues,
  preview: LeaveRequestPreview,
  hasToilCard: boolean,
): CostCard[] {
  const leaveName = preview.leave_type?.label || t('label.annual_leave');
  const rates = getPayRates(preview.pay_rates);
  // Returns before the lieu card is considered, so a sick leave never shows one.
  if (isSick(leave)) return getSickYearCards(leaveName, rates);
  const cards: CostCard[] = [];
  const toilDays = roundDays(preview.total_toil_deducted_and_reserved_balance);
  // All three must hold: the caller allows the card, the user chose to use these days first, and
  // the preview counts at least some applied days.
  if (hasToilCard && leave.usesToilFirst && preview.applied_days) {
    cards.push({
      leaveName: t('label.field.time_off_in_lieu'),
      leaveDays: toilDays,
      remainingDays: roundDays(preview.toil_pending_balance),
      payBreakdown: paidInFull(toilDays),
    });
  }
  const leaveDays = roundDays(preview.total_deducted_and_reserved_balance);
  // When time off in lieu covers the whole leave, nothing is taken here and the card is left out.
  // With 3 days applied and 2 covered, this card shows the remaining 1.
  if (leaveDays > 0) {
    cards.push({
      leaveName,
      leaveDays,
      remainingDays: roundDays(preview.pending_balance),
      payBreakdown: rates.length > 0 ? rates : paidInFull(leaveDays),
    });
  }
  return cards;
}

/**
 * The preview's pay rates without null or undefined, as `getSickYears` receives them.
 */
type Rates = NonNullable<LeaveRequestPreview['pay_rates']>;

/** A long sick leave may reach into a second sick-leave year. */
const getSickYearCards = (leaveName: string, payRates: Rates): CostCard[] =>
  getSickYears(payRates).map(({ from, rates }) => ({
    year: from || '0',
    leaveName,
    // The card of a sick leave calculates its days from `payBreakdown`.
    leaveDays: 0,
    remainingDays: roundDays(rates[0]?.employee_leave?.remaining_balance),
    payBreakdown: rates,
  }));

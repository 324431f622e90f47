/*
 * Builds the rows on a leave's details that show what it takes from each balance. `getBalances`
 * first reduces the request to a list of balances: time off in lieu, then either the sick-leave
 * years or the leave's own balance. The exported function then turns each balance into a row for
 * the days taken, one for each pay rate, and one for what remains.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { getPayRates } from '@/data/requests/leave/getPayRates';
import { groupBySickYear } from '@/data/requests/leave/getSickYears';
import type { LeaveFacts, LeavePayRate } from '@/data/requests/leave/LeaveFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { formatDay } from '@/utils/dateFormats';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { getLeaveType, getLeaveTypeLabel } from './getLeaveTypeLabel';

/** One balance that the leave takes days from. */
type Balance = {
  /**
   * Starts the ID of each row made from this balance, so it must differ between the balances of
   * one request.
   */
  id: string;
  name: string;
  days: number;
  payRates: readonly Pick<LeavePayRate, 'rate' | 'days'>[];
  remaining: number;
};

type Days = number | string | null | undefined;

/**
 * Null, undefined and text that isn't a number all become 0, while "2.5" becomes 2.5.
 */
const toNumber = (days: Days): number => Number(days ?? 0) || 0;
/**
 * Converts before adding, because a `days` sent as text would otherwise be joined on: 0 and "2"
 * would give "02".
 */
const sumOf = (rates: readonly LeavePayRate[]) =>
  rates.reduce((sum, { days }) => sum + toNumber(days), 0);

/** A sick-leave year is named by the day on which it began. */
const getSickBalances = (name: string, payRates: readonly LeavePayRate[]): Balance[] =>
  groupBySickYear(payRates).map(({ from, rates }) => ({
    id: `sick-${from}`,
    name: from ? `${name} (${formatDay(from)})` : name,
    days: sumOf(rates),
    payRates: rates,
    remaining: toNumber(rates[0]?.employee_leave?.remaining_balance),
  }));

function getBalances(details: RequestDetails, t: Translate): Balance[] {
  const source = getRequestSource<LeaveFacts>(details);
  // The request's own type is preferred to that of its source. Plain name fields are used only
  // when neither has a type with a label.
  const name =
    (getLeaveType(details) ?? getLeaveType(source))?.label ||
    getLeaveTypeLabel(details) ||
    getLeaveTypeLabel(source);
  const rates = getPayRates(source.leave_pay_rates);
  const usesToil = source.toil_balance_deduction_enabled === true;
  const toilDays = toNumber(source.total_toil_deducted_and_reserved_balance);
  const requested = toNumber(source.requested_days);
  const balances: Balance[] = [];

  // Needs both the setting and some days, so an unused lieu balance gets no rows.
  if (usesToil && toilDays > 0) {
    balances.push({
      id: 'toil',
      name: t('label.field.time_off_in_lieu'),
      days: toilDays,
      payRates: [{ rate: 100, days: toilDays }],
      remaining: toNumber(source.toil_pending_balance),
    });
  }
  // Sick days are counted from the pay rates of each year, so the totals read below don't matter
  // here.
  if (getKind(details) === 'sick') return [...balances, ...getSickBalances(name, rates)];
  // Skips the leave's own balance when time off in lieu covers everything. With 5 days requested
  // and 3 in lieu it is listed; with 5 in lieu it is not.
  if (!usesToil || toilDays < requested) {
    // Without time off in lieu, the whole request comes from this balance. Otherwise only the part
    // that the service reports for it counts.
    const days = usesToil ? toNumber(source.total_deducted_and_reserved_balance) : requested;
    // Without pay rates, the days are shown as paid in full.
    const payRates = rates.length > 0 ? rates : [{ rate: 100, days }];
    const remaining = toNumber(source.pending_balance);
    balances.push({ id: 'leave', name, days, payRates, remaining });
  }
  return balances;
}

/**
 * Looks in the request first and then in its source, the same order as for the name.
 */
const getKind = (details: RequestDetails) =>
  (getLeaveType(details) ?? getLeaveType(getRequestSource<LeaveFacts>(details)))?.leave_type;

/** What a leave does to the balances: days taken, how they are paid, and what remains. */
export function getLeaveRequestBalanceProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  // An unpaid leave shows 0% on every pay row, whatever rate is stored; the days stay as they are.
  const isUnpaid = getKind(details) === 'unpaid';
  // Two lieu days, for example, give `toil-deducted` with 2, `toil-pay-rate-0` with 2 at 100%, and
  // `toil-remaining`.
  return getBalances(details, t).flatMap(({ id, name, days, payRates, remaining }) => [
    {
      type: 'days',
      id: `${id}-deducted`,
      // The text fits every type of leave, although its key says "sick".
      label: t('label.to_deduct_from_sick_leave', { Leavebalancename: name }),
      value: days,
    },
    ...payRates.map((payRate, index) => ({
      type: 'days' as const,
      id: `${id}-pay-rate-${index}`,
      label: t('label.used_payrate', { paymentPercent: `${isUnpaid ? 0 : payRate.rate}%` }),
      value: payRate.days,
    })),
    { type: 'days', id: `${id}-remaining`, labelKey: 'label.remaining', value: remaining },
  ]);
}

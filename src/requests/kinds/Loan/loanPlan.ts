import dayjs from 'dayjs';
import { type Translate, t as translate } from '@/i18n/i18n';
import { completeAmount } from '../../form/amountRules';

export type LoanPlan = {
  /** As typed. */
  amount: string;
  /** Which figure the employee enters: the number of months or the monthly amount. */
  plan: 'months' | 'monthly' | null;
  /** The months or the monthly amount, as typed. */
  instalment: string;
  /** `instalment` comes from the edited request and may have more decimals than the currency. */
  isStored?: boolean;
};

/**
 * The text of the field. Only this text is rounded: with a rounded amount, the plan could need one
 * more month.
 */
export const showInstalment = (
  { instalment, isStored }: LoanPlan,
  decimalPlaces: number,
): string => (isStored ? completeAmount(instalment, decimalPlaces) : instalment);

/**
 * The entered figure and the one calculated from it; null while the plan is incomplete or invalid.
 */
export function getInstalments({ amount, plan, instalment }: LoanPlan) {
  const given = Number(instalment);
  const quotient = Number(amount) / given;
  if (!plan || !(given > 0) || !(quotient > 0)) return null;
  return plan === 'months'
    ? { months: given, monthly: String(quotient) }
    : { months: Number(quotient.toFixed(6)), monthly: instalment };
}

/** "From March, 2025 To June, 2025 ( 3.4 Months )": months are rounded up to a tenth. */
export function getDurationSummary(months: number, issueDay: string, t: Translate = translate) {
  const start = dayjs(issueDay || undefined);
  const end = start.add(Math.trunc(months), 'month');
  const [first, last] = [start, end].map((day) => day.format('MMMM, YYYY'));
  const count = Math.ceil(Number((months * 10).toFixed(5))) / 10;
  return `${t('from')} ${first} ${t('to')} ${last} ( ${count} ${t('months')} )`;
}

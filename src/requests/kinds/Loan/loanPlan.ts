import dayjs from 'dayjs';
import { type Translate, t as translate } from '@/i18n/i18n';
import { completeAmount } from '../../form/amountRules';

export type LoanPlan = {
  /** As typed. */
  amount: string;
  /** What the person names: for how many months to pay, or how much a month. */
  plan: 'months' | 'monthly' | null;
  /** The months or the monthly amount, as typed. */
  instalment: string;
  /** The monthly amount is that of the changed request; it may have more decimals than money has. */
  isStored?: boolean;
};

/** What its field shows. The plan itself stays exact: rounded, it would take one month more. */
export const showInstalment = (
  { instalment, isStored }: LoanPlan,
  decimalPlaces: number,
): string => (isStored ? completeAmount(instalment, decimalPlaces) : instalment);

/** What was typed, and the other figure that follows from it; null while they give none. */
export function getInstalments({ amount, plan, instalment }: LoanPlan) {
  const given = Number(instalment);
  const quotient = Number(amount) / given;
  if (!plan || !(given > 0) || !(quotient > 0)) return null;
  return plan === 'months'
    ? { months: given, monthly: String(quotient) }
    : { months: Number(quotient.toFixed(6)), monthly: instalment };
}

/** "From March, 2025 To June, 2025 ( 3.4 Months )": a part of a month counts up to a tenth. */
export function getDurationSummary(months: number, issueDay: string, t: Translate = translate) {
  const start = dayjs(issueDay || undefined);
  const end = start.add(Math.trunc(months), 'month');
  const [first, last] = [start, end].map((day) => day.format('MMMM, YYYY'));
  const count = Math.ceil(Number((months * 10).toFixed(5))) / 10;
  return `${t('from')} ${first} ${t('to')} ${last} ( ${count} ${t('months')} )`;
}

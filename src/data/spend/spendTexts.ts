import type { Translate } from '@/i18n/i18n';
import { formatInEnglish } from '@/utils/dateFormats';
import { getTextMarks } from '@/utils/keepLeftToRight';
import { formatAmountWithCurrencyCode } from '../finance/currencies';
import type { Decimal, ExpenseClaimRecord, ExpenseReportRecord } from './SpendRecords';

export const NOTHING = '-';

type Maybe<Value> = Value | null | undefined;

/**
 * "1,250.00 SAR". The number 0 means that there is no amount, while the text "0.00" is shown as
 * one.
 */
export const getAmountText = (amount: Maybe<Decimal>, currency: Maybe<string>): string =>
  amount ? formatAmountWithCurrencyCode(Number(amount), currency) : NOTHING;

/** For a purchase in another currency, the original amount follows in brackets. */
export function getClaimAmountText(claim: ExpenseClaimRecord): string {
  const { amount, currency, original_amount, original_currency } = claim;
  const text = getAmountText(amount, currency);
  if (!original_amount || !original_currency) return text;
  return `${text} (${getAmountText(original_amount, original_currency)})`;
}

/** "07 Mar, 2026" */
export const getDayText = (date: Maybe<string>): string =>
  date ? formatInEnglish(date, 'DD MMM, YYYY') : NOTHING;

/** "07 Mar, 2026 | 09:05 am" */
export const getMomentText = (moment: Maybe<string>): string =>
  moment ? formatInEnglish(moment, 'DD MMM, YYYY | hh:mm a') : NOTHING;

/** "07 Mar, 2026 • 09:05 AM" */
export const getCreationText = (moment: Maybe<string>): string =>
  moment ? formatInEnglish(moment, 'DD MMM, YYYY • hh:mm A') : NOTHING;

/** Always a number: an absent or textual count would select no plural form. */
export const getClaimCount = ({
  expense_claims_count,
}: Pick<ExpenseReportRecord, 'expense_claims_count'>): number => Number(expense_claims_count) || 0;

/** "1,250.00 SAR" and "3 expenses"; a report without claims comes to 0.00. */
export const getReportFacts = (report: ExpenseReportRecord, t: Translate): string[] => [
  getAmountText(String(report.requested_amount ?? ''), report.currency),
  t('spend.label.expenses_expense_count', { count: getClaimCount(report) }),
];

/** "1,250.00 SAR | 3 expenses" */
export function joinFacts(facts: readonly string[]): string {
  const { start, open, close } = getTextMarks();
  return start + facts.map((fact) => `${open}${fact}${close}`).join(' | ');
}

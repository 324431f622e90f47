import type { Translate } from '@/i18n/i18n';
import { formatInEnglish } from '@/utils/dateFormats';
import { getTextMarks } from '@/utils/mixedText';
import { formatAmountWithCurrencyCode } from '../finance/currencies';
import type { Decimal, ExpenseClaimRecord, ExpenseReportRecord } from './SpendRecords';

export const NOTHING = '-';

type Maybe<Value> = Value | null | undefined;

/** "1,250.00 SAR" */
export const getAmountText = (amount: Maybe<Decimal>, currency: Maybe<string>): string =>
  Number(amount) ? formatAmountWithCurrencyCode(Number(amount), currency) : NOTHING;

/** What was paid abroad stands in brackets after what that is at home. */
export function getClaimAmountText(claim: ExpenseClaimRecord): string {
  const { amount, currency, original_amount, original_currency } = claim;
  const text = getAmountText(amount, currency);
  if (!original_amount || !original_currency || original_currency === currency) return text;
  return `${text} (${getAmountText(original_amount, original_currency)})`;
}

/** "07 Mar, 2026" */
export const getDayText = (date: Maybe<string>): string =>
  date ? formatInEnglish(date, 'DD MMM, YYYY') : NOTHING;

/** "07 Mar, 2026 | 09:05 am" */
export const getMomentText = (moment: Maybe<string>): string =>
  moment ? formatInEnglish(moment, 'DD MMM, YYYY | hh:mm a') : NOTHING;

/** "1,250.00 SAR | 3 expenses"; a report without claims comes to nothing. */
export function getReportLine(report: ExpenseReportRecord, t: Translate): string {
  const { start, open, close } = getTextMarks();
  const parts = [
    getAmountText(report.requested_amount, report.currency),
    t('spend.label.expenses_expense_count', { count: report.expense_claims_count ?? 0 }),
  ];
  const shown = parts.filter((part) => part !== NOTHING);
  return start + shown.map((part) => `${open}${part}${close}`).join(' | ');
}

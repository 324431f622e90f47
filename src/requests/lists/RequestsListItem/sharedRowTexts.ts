/*
 * Writes texts for request rows from the facts of a row, and returns an empty string where a
 * duration, a fund date or a total is missing. Minutes may come as a number or as text; zero and
 * whatever isn't a number count as missing.
 */
import { formatAmountWithCurrencySymbol, getPaidCurrencyCode } from '@/data/finance/currencies';
import type { Translate } from '@/i18n/i18n';
import { formatDay } from '@/utils/dateFormats';
import { getDurationString } from '@/utils/durations';
import type { RequestItemFacts } from './RequestItemFacts';

/** Texts that rows of several kinds have in common. */

export const writeMinutes = (minutes: number | string | null | undefined, t: Translate): string =>
  Number(minutes) ? getDurationString(Number(minutes), t) : '';

export const writeFundDate = ({ request, t }: RequestItemFacts): string =>
  request.fund_date || request.payrun_month
    ? t('label.fund_date_date_inbox', {
        date_day_month_from: formatDay(request.fund_date) || request.payrun_month,
      })
    : '';

export const writeSpendTitle = ({ item, request }: RequestItemFacts) =>
  request.metadata?.title || request.reason || item.request_type_i18n;

/**
 * Takes the first amount that is present, in the order of the list below. Zero counts as present:
 * with a `total_amount` of 0 and a `total` of 50 the text is about 0.
 */
export function writeSpendTotal({ request, currencies }: RequestItemFacts): string {
  const { total_amount, requested_amount } = request.metadata ?? {};
  const total = [total_amount, requested_amount, request.total].find(
    (amount) => amount !== undefined && amount !== null && amount !== '',
  );
  if (total === undefined) return '';
  return formatAmountWithCurrencySymbol(Number(total), getPaidCurrencyCode(), currencies);
}

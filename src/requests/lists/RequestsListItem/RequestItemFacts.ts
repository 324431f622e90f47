import dayjs from 'dayjs';
import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import type { ListedRequest, RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { Translate } from '@/i18n/i18n';
import { DATE_SHORT_FORMAT, formatDay } from '@/utils/dateFormats';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';

/** What the texts of a row are made from. */
export type RequestItemFacts = {
  item: RequestApprovalItem;
  request: ListedRequest;
  currencies: readonly FinanceCurrency[] | undefined;
  t: Translate;
};

type Text = string | null | undefined;

/** With a missing end, the other one alone. */
export const writeRange = (from: Text, to: Text): string =>
  getHomeLeaveItemFormattedDateString(from || to || '', to || from || '');

/** "30 Dec, 2025, 31 Dec, 2 Jan, 2026": the year once, unless it changes. */
export function writeDays(days: readonly { date?: Text }[] | null | undefined): string {
  // Two shifts of one day are two entries.
  const dates = [...new Set((days ?? []).flatMap(({ date }) => date || []))];
  const texts = dates.map((date, index) => {
    const isSameYear = index > 0 && dayjs(date).year() === dayjs(dates[0]).year();
    return isSameYear ? dayjs(date).format(DATE_SHORT_FORMAT) : formatDay(date);
  });
  return texts.join(isLocaleIsAR() ? '، ' : ', ');
}

/** "Needed before: 5 Mar, 2025"; nothing without a value. */
export const label = (name: string, value: Text): string => (value ? `${name}: ${value}` : '');

export const inBrackets = (count: number | string | null | undefined, t: Translate): string =>
  count === null || count === undefined || Number.isNaN(Number(count))
    ? ''
    : `(${t('label.count_of_days', { count: Number(count) })})`;

export const joinWords = (...words: readonly Text[]): string => words.filter(Boolean).join(' ');

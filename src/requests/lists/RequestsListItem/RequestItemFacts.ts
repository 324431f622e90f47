import dayjs from 'dayjs';
import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import type { ListedRequest, RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { Translate } from '@/i18n/i18n';
import { DATE_SHORT_FORMAT, formatDay } from '@/utils/dateFormats';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { roundDays } from '@/utils/roundDays';

/** The data from which the texts of a row are made. */
export type RequestItemFacts = {
  item: RequestApprovalItem;
  request: ListedRequest;
  currencies: readonly FinanceCurrency[] | undefined;
  t: Translate;
};

type Text = string | null | undefined;

/** Writes a range of dates. If one of them is missing, only the other is written. */
export const writeRange = (from: Text, to: Text): string =>
  getHomeLeaveItemFormattedDateString(from || to || '', to || from || '');

/**
 * Writes dates as "30 Dec, 2025, 31 Dec, 2 Jan, 2026": dates in the year of the first one don't
 * repeat it.
 */
export function writeDays(days: readonly { date?: Text }[] | null | undefined): string {
  // Two shifts on the same day are two entries.
  const dates = [...new Set((days ?? []).flatMap(({ date }) => date || []))];
  const texts = dates.map((date, index) => {
    const isSameYear = index > 0 && dayjs(date).year() === dayjs(dates[0]).year();
    return isSameYear ? dayjs(date).format(DATE_SHORT_FORMAT) : formatDay(date);
  });
  return texts.join(isLocaleIsAR() ? '، ' : ', ');
}

/** Writes "Needed before: 5 Mar, 2025", or an empty text without a value. */
export const label = (name: string, value: Text): string => (value ? `${name}: ${value}` : '');

export const inBrackets = (count: number | string | null | undefined, t: Translate): string =>
  count === null || count === undefined || Number.isNaN(Number(count))
    ? ''
    : `(${t('label.count_of_days', { count: roundDays(Number(count)) })})`;

export const joinWords = (...words: readonly Text[]): string => words.filter(Boolean).join(' ');

/*
 * Turns the dates and durations of Seha data into text for display. The date formatters share one
 * helper that returns undefined for an unreadable date, so each of them chooses its own fallback:
 * a dash, or the original text for the retry time.
 */
import { getAppLocale, t } from '@/i18n/i18n';
import { readDay } from '@/utils/dateFormats';

type Text = string | null | undefined;

/** Shown for unknown values. */
export const DASH = '—';

function write(date: Text, format: string): string | undefined {
  const moment = readDay(date?.trim() || null);
  if (!moment.isValid()) return undefined;
  return moment.locale(getAppLocale() === 'ar' ? 'ar-sa' : 'en').format(format);
}

export function formatSehaLeaveDateRange(from?: string | null, to?: string | null): string {
  const [first, last] = [write(from, 'DD MMM YYYY'), write(to, 'DD MMM YYYY')];
  return first && last ? `${first} - ${last}` : DASH;
}

/**
 * Zero is a known duration and gives '0 days'; only null and undefined give the dash.
 */
export const formatSehaLeaveDuration = (days?: number | null): string =>
  (days ?? null) === null ? DASH : `${days} ${t(days === 1 ? 'day' : 'days')}`;

/** When verifications are possible again after too many of them. */
export const formatRetryAfterDate = (date?: string | null): string | undefined =>
  date ? (write(date, 'HH:mm DD/MM/YY') ?? date) : undefined;

export const formatSehaReportReadyDate = (date?: string | null): string =>
  write(date, 'dddd, D MMM, YYYY') ?? DASH;

export const getEmployeeDocumentLabelKey = () => 'seha_beneficiary_document_label' as const;

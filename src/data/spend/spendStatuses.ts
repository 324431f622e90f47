import { type TranslationKey, t } from '@/i18n/i18n';

const valuesOf = <Names extends Record<string, string>>(names: Names) => Object.values(names);

export const ReportStatus = {
  DRAFT: 'draft',
  IN_REVIEW: 'in_review',
  APPROVED: 'approved',
  REJECTED: 'rejected',
  PAID: 'paid',
} as const;
export type ReportStatus = (typeof ReportStatus)[keyof typeof ReportStatus];

export const ClaimStatus = {
  DRAFT: 'draft',
  IN_REVIEW: 'in_review',
  REJECTED: 'rejected',
  APPROVED: 'approved',
} as const;
export type ClaimStatus = (typeof ClaimStatus)[keyof typeof ClaimStatus];

/** How far the service has read a receipt. */
export const OCRStatus = { PROCESSED: 'processed', PROCESSING: 'processing' } as const;
export type OCRStatus = (typeof OCRStatus)[keyof typeof OCRStatus];

/** Whose records a list holds: one's own, the team's too, or the whole company's. */
export const ExpenseScope = {
  MYSELF: 'myself',
  MYSELF_SUBORDINATES: 'myself_subordinates',
  ALL: 'all',
} as const;
export type ExpenseScope = (typeof ExpenseScope)[keyof typeof ExpenseScope];

/** What is said of a status that the client doesn't know. */
const UNKNOWN = 'status';

const translate = (known: readonly string[], status: string | null | undefined) => {
  const value = status?.toLowerCase() ?? '';
  return known.includes(value) ? t(`spend.status.${value}` as TranslationKey) : UNKNOWN;
};

export const getTranslatedReportStatus = (status: string | null | undefined): string =>
  translate(valuesOf(ReportStatus), status);

export const getTranslatedClaimStatus = (status: string | null | undefined): string =>
  translate(valuesOf(ClaimStatus), status);

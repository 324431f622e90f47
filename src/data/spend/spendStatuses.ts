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

/** Whether the service has finished reading a receipt. */
export const OCRStatus = { PROCESSED: 'processed', PROCESSING: 'processing' } as const;
export type OCRStatus = (typeof OCRStatus)[keyof typeof OCRStatus];

/**
 * Whose records a list contains: the employee's own, also those of the team, or those of the whole
 * company.
 */
export const ExpenseScope = {
  MYSELF: 'myself',
  MYSELF_SUBORDINATES: 'myself_subordinates',
  ALL: 'all',
} as const;
export type ExpenseScope = (typeof ExpenseScope)[keyof typeof ExpenseScope];

/** Shown for a status that the client doesn't know. */
const UNKNOWN = 'status';

const translate = (known: readonly string[], status: string | null | undefined) => {
  const value = status?.toLowerCase() ?? '';
  return known.includes(value) ? t(`spend.status.${value}` as TranslationKey) : UNKNOWN;
};

export const getTranslatedReportStatus = (status: string | null | undefined): string =>
  translate(valuesOf(ReportStatus), status);

export const getTranslatedClaimStatus = (status: string | null | undefined): string =>
  translate(valuesOf(ClaimStatus), status);

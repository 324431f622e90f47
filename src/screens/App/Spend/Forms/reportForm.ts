/*
 * Provides the report form's starting values, its faults by field and the body to send. Lengths
 * are measured on the trimmed text, which is also what is sent, so surrounding spaces don't count.
 */
import type { ReportBody } from '@/data/spend/reportWrites';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { t } from '@/i18n/i18n';

export type ReportValues = { title: string; description: string };

const LONGEST = 100;

export const getReportValues = (report?: ExpenseReportRecord): ReportValues => ({
  title: report?.title ?? '',
  description: report?.description ?? '',
});

export function findReportFaults({ title, description }: ReportValues): Partial<ReportValues> {
  const tooLong = (text: string) =>
    text.trim().length > LONGEST ? t('max_length', { max: LONGEST }) : undefined;
  const faults = {
    title: title.trim() ? tooLong(title) : t('spend.communcation.required'),
    description: tooLong(description),
  };
  // Only fields with a message remain, so an empty object means that the report can be sent.
  return Object.fromEntries(Object.entries(faults).filter(([, fault]) => fault));
}

/** A removed description has to be sent as null, or the service keeps the old one. */
export function getReportBody(values: ReportValues, isEdit: boolean): ReportBody {
  // A blank description is left out for a new report, since spreading false adds no key.
  const description = values.description.trim();
  return {
    title: values.title.trim(),
    ...(description ? { description } : isEdit && { description: null }),
  };
}

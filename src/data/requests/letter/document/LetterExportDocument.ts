import { apiGet } from '@/core/http/handleApi';

/** The HTML parts of an approved letter. Any of them may be missing. */
export type LetterExportDocument = {
  /** The company's letterhead. */
  header?: string | null;
  content?: string | null;
  /** The closing block. */
  footer?: string | null;
};

export const normalizeHtmlFragment = (html: string | null | undefined): string =>
  html?.trim() ?? '';

export async function fetchLetterExportDocument({
  employeeId,
  requestId,
}: {
  employeeId: number | string;
  requestId: number | string;
}): Promise<LetterExportDocument> {
  const { data } = await apiGet<{ data?: LetterExportDocument }>(
    `/employees/${employeeId}/letter_requests/${requestId}/export.json`,
  );
  if (!data) throw new Error('The letter has no document');
  return data;
}

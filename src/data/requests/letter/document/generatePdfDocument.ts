import { pdf } from '@/platform/pdf';
import { LETTER_PAGE } from './letterPrintStyles';

export const ensurePdfFileName = (fileName: string): string =>
  /\.pdf$/i.test(fileName) ? fileName : `${fileName}.pdf`;

/**
 * Prints a letter to a PDF file and returns the path. An existing file of that name is replaced.
 */
export const generatePdfDocument = ({ fileName, html }: { fileName: string; html: string }) =>
  pdf.fromHtml(html, { fileName: ensurePdfFileName(fileName), ...LETTER_PAGE });

import { pdf } from '@/platform/pdf';
import { LETTER_PAGE } from './letterPrintStyles';

export const ensurePdfFileName = (fileName: string): string =>
  /\.pdf$/i.test(fileName) ? fileName : `${fileName}.pdf`;

/** Prints a letter into a PDF of its own and answers where that lies. An earlier one is replaced. */
export const generatePdfDocument = ({ fileName, html }: { fileName: string; html: string }) =>
  pdf.fromHtml(html, { fileName: ensurePdfFileName(fileName), ...LETTER_PAGE });

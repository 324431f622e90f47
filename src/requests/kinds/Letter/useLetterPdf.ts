import { useRef, useState } from 'react';
import { jLogger } from '@/core/logging/jLogger';
import { CrashService } from '@/core/telemetry/CrashService';
import { buildLetterHtmlDocument } from '@/data/requests/letter/document/buildLetterHtmlDocument';
import { embedLetterImages } from '@/data/requests/letter/document/embedLetterImages';
import { fetchLetterExportDocument } from '@/data/requests/letter/document/LetterExportDocument';
import { LETTER_PAGE } from '@/data/requests/letter/document/letterPrintStyles';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { files } from '@/platform/files';
import { pdf } from '@/platform/pdf';
import { useOpenRequest } from '../../details/OpenRequestContext';

const mimeType = 'application/pdf';

async function makePdf(employeeId: number | string, requestId: number | string, fileName: string) {
  const letter = await fetchLetterExportDocument({ employeeId, requestId });
  const html = buildLetterHtmlDocument(await embedLetterImages(letter));
  return pdf.fromHtml(html, { fileName, ...LETTER_PAGE });
}

/** Shows the PDF; a device that can't may still keep it. */
async function preview(path: string, fileName: string) {
  try {
    await files.view(path, { mimeType, title: fileName });
  } catch (failure) {
    jLogger.warn(failure, 'Letter PDF viewer error');
    CrashService.tapAction('letter_pdf_export_fallback');
    await files.save(path, { fileName, mimeType });
  }
}

/** The open request's letter as a document of its own. One way to have it runs at a time. */
export function useLetterPdf() {
  const { t } = useTranslation();
  const { details, requestParams } = useOpenRequest();
  const [running, setRunning] = useState<'preview' | 'save'>();
  // A second press of the same instant comes before the buttons are drawn anew.
  const isRunning = useRef(false);
  const fileName = `letter_${details.sequential_id || requestParams.request_id}.pdf`;

  const start = (way: 'preview' | 'save') => async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setRunning(way);
    try {
      const { employee_id, request_id } = requestParams;
      const path = await makePdf(employee_id, request_id, fileName);
      if (way === 'preview') await preview(path, fileName);
      else if ((await files.save(path, { fileName, mimeType })) === 'saved') {
        Toast.success({ description: t('file_downloaded_successfully') });
      }
    } catch (failure) {
      jLogger.error(failure, 'Letter download error');
      Toast.danger({ description: t('something_went_wrong_try_again') });
    }
    isRunning.current = false;
    setRunning(undefined);
  };

  return { fileName, running, preview: start('preview'), save: start('save') };
}

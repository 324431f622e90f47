import { useRef, useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { ApiFailure } from '@/core/http/ApiFailure';
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { CrashService } from '@/core/telemetry/CrashService';
import { buildLetterHtmlDocument } from '@/data/requests/letter/document/buildLetterHtmlDocument';
import { embedLetterImages } from '@/data/requests/letter/document/embedLetterImages';
import {
  ensurePdfFileName,
  generatePdfDocument,
} from '@/data/requests/letter/document/generatePdfDocument';
import { fetchLetterExportDocument } from '@/data/requests/letter/document/LetterExportDocument';
import { Toast } from '@/design-system/Toast/Toast';
import { t } from '@/i18n/i18n';
import { files } from '@/platform/files';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { getLetterLoadingState } from './getLetterLoadingState';

const mimeType = 'application/pdf';

type PdfAction = (path: string, fileName: string) => Promise<void>;

/** A device that can't show the PDF may still keep it. */
const previewGeneratedPdf: PdfAction = async (path, fileName) => {
  const title = ensurePdfFileName(fileName);
  try {
    await files.view(path, { mimeType, title });
  } catch (failure) {
    jLogger.warn(failure, 'Letter PDF viewer error');
    CrashService.tapAction('letter_pdf_export_fallback');
    await files.save(path, { fileName: title, mimeType });
  }
};

const saveGeneratedPdf: PdfAction = async (path, fileName) => {
  const outcome = await files.save(path, { fileName: ensurePdfFileName(fileName), mimeType });
  if (outcome === 'saved') Toast.success({ description: t('file_downloaded_successfully') });
};

/** The open request's letter as a document of its own. One way to have it runs at a time. */
export function useLetterPdf() {
  const navigation = useAppNavigation();
  const { details, requestParams, employeeId, isFetching } = useOpenRequest();
  const [running, setRunning] = useState<PdfAction>();
  // A ref, since a second press may come before the next render.
  const isRunning = useRef(false);
  const { request_id: requestId } = requestParams;
  const fileName = `letter_${details.sequential_id || requestId}`;

  async function runLetterPdfAction(action: PdfAction) {
    if (isRunning.current) return;
    isRunning.current = true;
    setRunning(() => action);
    try {
      const letter = await fetchLetterExportDocument({ employeeId, requestId });
      const html = buildLetterHtmlDocument(await embedLetterImages(letter));
      const path = await generatePdfDocument({ fileName, html });
      // Over another screen it would open by itself.
      if (navigation.isFocused()) await action(path, fileName);
    } catch (failure) {
      jLogger.error(failure, 'Letter download error');
      // What the device says is for developers.
      toastFailure(failure instanceof ApiFailure ? failure : undefined);
    }
    isRunning.current = false;
    setRunning(undefined);
  }

  const state = getLetterLoadingState({
    downloadingLetter: running !== undefined,
    fetching: isFetching,
  });
  const getButton = (action: PdfAction) => ({
    loading: state.showInlineOverlay && running === action,
    disabled: state.showInlineOverlay || state.showLoadingModal,
    onPress: () => void runLetterPdfAction(action),
  });
  return {
    fileName: ensurePdfFileName(fileName),
    previewButton: getButton(previewGeneratedPdf),
    saveButton: getButton(saveGeneratedPdf),
  };
}

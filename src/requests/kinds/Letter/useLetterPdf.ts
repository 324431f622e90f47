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

/** Saves the PDF if the device can't show it. */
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

/**
 * Converts the letter of the open request to a PDF, to preview or to save it. Only one of both runs
 * at a time.
 */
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
      // The PDF must not open over a screen to which the user has moved on.
      if (navigation.isFocused()) await action(path, fileName);
    } catch (failure) {
      jLogger.error(failure, 'Letter download error');
      // Only messages of the service are meant for users, not errors of the device.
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

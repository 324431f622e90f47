import { useRef, useState } from 'react';
import { downloadAndOpenDocument } from '@/core/files/downloadAndOpenDocument';
import { jLogger } from '@/core/logging/jLogger';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { getFileExtensionAndName } from '@/utils/texts';

export type AttachmentDownload = {
  name: string;
  url: string;
  onDownload?: () => void;
  /** Opens the file in place of the default download. */
  open?: () => Promise<void>;
  /** Shows the failure; by default, a toast does. */
  onError?: (failure: unknown) => void;
  /** Name of a failure in the log. */
  failureName?: string;
};

/** Downloads and opens the file of one row; presses while it runs are ignored. */
export function useAttachmentDownload({
  name,
  url,
  onDownload,
  open,
  onError,
  failureName = 'Download error',
}: AttachmentDownload) {
  const [isDownloading, setIsDownloading] = useState(false);
  // A second press may come before the re-render.
  const isInFlight = useRef(false);
  const { t } = useTranslation();

  async function download() {
    if (isInFlight.current) return;
    isInFlight.current = true;
    setIsDownloading(true);
    try {
      const { fileName, extension } = getFileExtensionAndName(name) ?? {};
      if (open) await open();
      else await downloadAndOpenDocument({ url, fileName, extension, onDownloaded: onDownload });
    } catch (error) {
      jLogger.error(error, failureName);
      if (onError) onError(error);
      else Toast.danger({ description: t('something_went_wrong_try_again') });
    }
    isInFlight.current = false;
    setIsDownloading(false);
  }

  return { isDownloading, download };
}

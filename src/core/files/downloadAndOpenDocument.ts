import { files } from '@/platform/files';
import {
  cleanExtension,
  DEFAULT_EXTENSION,
  getSafeExtensionFromContentType,
  getSafeExtensionFromUrl,
  getSafeFileName,
  getSpecificContentType,
} from '@/utils/safeFileNames';
import { viewOrSave } from './viewOrSave';

type Download = {
  url: string;
  /** Without extension. */
  fileName?: string;
  extension?: string;
  headers?: Record<string, string>;
  /** Called after the download, before the file is opened. */
  onDownloaded?: () => void;
};

/**
 * Downloads a file and opens it in the system's viewer, from which it can be saved. It is stored in
 * the client's own folder, which needs no permission. Rejects when the download fails.
 */
export async function downloadAndOpenDocument(download: Download): Promise<void> {
  const { url, headers, onDownloaded } = download;
  const folder = `${files.cacheDirectory}documents/${Date.now()}/`;
  const { path, mimeType } = await files.fetchToCache(url, `${folder}file`, { headers });
  const given = cleanExtension(download.extension ?? '') || getSafeExtensionFromUrl(url);
  const extension = given === DEFAULT_EXTENSION ? getSafeExtensionFromContentType(mimeType) : given;
  const named = `${folder}${getSafeFileName(download.fileName)}.${extension}`;
  await files.move(path, named);
  onDownloaded?.();
  // Without a specific type, the viewer is chosen by the extension.
  await viewOrSave(named, getSpecificContentType(mimeType));
}

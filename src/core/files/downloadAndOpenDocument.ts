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
  /** Without its extension. */
  fileName?: string;
  extension?: string;
  headers?: Record<string, string>;
  /** Called once the file is there, before it opens. */
  onDownloaded?: () => void;
};

/**
 * Fetches a file and shows it in the system's viewer, from where it can be kept. It is written to the
 * client's own folder, so no permission has to be asked. Fails when the file can't be had.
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
  // Where the type says nothing, the viewer goes by the name's ending.
  await viewOrSave(named, getSpecificContentType(mimeType));
}

import { files } from '@/platform/files';
import {
  ensureFileNameExtension,
  getSafeFileName,
  getSpecificContentType,
} from '@/utils/safeFileNames';
import { getUrlCacheKey } from './getUrlCacheKey';
import { viewOrSave } from './viewOrSave';

type CachedDocument = {
  url: string;
  fileName?: string | null;
  contentType?: string | null;
  /** Identifies the document, where its address differs in each response. */
  cacheKey?: string;
};

export function getUrlFileName(url: string): string | undefined {
  const page = url.split('?')[0] ?? '';
  const name = page.slice(page.lastIndexOf('/') + 1);
  try {
    return decodeURIComponent(name) || undefined;
  } catch {
    return name;
  }
}

const toFolderName = (key: string) => key.replace(/[^\w-]/g, '_');

/** Concurrent downloads of one document must not share a file. */
const getTemporaryName = () =>
  `${Date.now().toString(36)}${Math.random().toString(36).slice(2, 8)}.download`;

/** Downloads a document once and opens it in the system's viewer. Signing out deletes the file. */
export async function openCachedDocument(document: CachedDocument): Promise<void> {
  const { url, fileName, contentType, cacheKey } = document;
  const folder = `${files.cacheDirectory}documents/${toFolderName(cacheKey ?? getUrlCacheKey(url))}`;
  const name = getSafeFileName(fileName?.trim() || getUrlFileName(url) || 'document');
  const path = `${folder}/${ensureFileNameExtension(name, contentType, url)}`;

  if (!(await files.exists(path))) {
    const temporary = `${folder}/${getTemporaryName()}`;
    try {
      await files.fetchToCache(url, temporary);
      await files.move(temporary, path);
    } catch (failure) {
      await files.remove(temporary).catch(() => {});
      // A concurrent download may have finished first.
      if (!(await files.exists(path))) throw failure;
    }
  }
  await viewOrSave(path, getSpecificContentType(contentType));
}

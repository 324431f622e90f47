import type { Files } from './contract';
import { toSafeName } from './toSafeName';

/** A download is a file of the cache for as long as the save dialog needs it. */
export function downloadWith(getFiles: () => Files): Files['download'] {
  return async (address, { headers, ...options }) => {
    const files = getFiles();
    const folder = `${files.cacheDirectory}downloads/${Date.now()}/`;
    const path = folder + toSafeName(options.fileName);
    try {
      const { mimeType } = await files.fetchToCache(address, path, { headers });
      return await files.save(path, { mimeType, ...options });
    } finally {
      // What stays behind is no failure: the person has the file, and the cache is cleared at sign-out.
      await files.remove(folder).catch(() => {});
    }
  };
}

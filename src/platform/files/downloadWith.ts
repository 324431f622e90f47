import type { Files } from './contract';
import { toSafeName } from './toSafeName';

/** Downloads into the cache, opens the save dialog, and removes the temporary file again. */
export function downloadWith(getFiles: () => Files): Files['download'] {
  return async (address, { headers, ...options }) => {
    const files = getFiles();
    const folder = `${files.cacheDirectory}downloads/${Date.now()}/`;
    const path = folder + toSafeName(options.fileName);
    try {
      const { mimeType } = await files.fetchToCache(address, path, { headers });
      return await files.save(path, { mimeType, ...options });
    } finally {
      // A file that can't be removed is no failure: the person has their copy, and signing out
      // clears the cache.
      await files.remove(folder).catch(() => {});
    }
  };
}

import { files } from '@/platform/files';

type Download = { url: string; path: string; headers?: Record<string, string> };

/**
 * Downloads a file to a path in the cache. After an error, the caller has to remove what was
 * written.
 */
export async function downloadRemoteFile({ url, path, headers }: Download): Promise<string> {
  return (await files.fetchToCache(url, path, { headers })).path;
}

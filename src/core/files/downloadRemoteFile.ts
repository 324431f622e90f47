import { files } from '@/platform/files';

type Download = { url: string; path: string; headers?: Record<string, string> };

/** Writes a remote file to a path of the cache; whoever asked for it clears up after a failure. */
export async function downloadRemoteFile({ url, path, headers }: Download): Promise<string> {
  return (await files.fetchToCache(url, path, { headers })).path;
}

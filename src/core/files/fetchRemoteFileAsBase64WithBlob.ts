import { files } from '@/platform/files';
import { downloadRemoteFile } from './downloadRemoteFile';

let count = 0;

/**
 * Downloads a file and returns its content as base64, without a "data:" prefix. Rejects when the
 * download fails.
 */
export async function fetchRemoteFileAsBase64WithBlob(address: string): Promise<string> {
  count += 1;
  const path = `${files.cacheDirectory}base64/${Date.now()}-${count}`;
  try {
    await downloadRemoteFile({ url: address, path });
    return await files.readBase64(path);
  } finally {
    await files.remove(path).catch(() => {});
  }
}

import { files } from '@/platform/files';
import { downloadRemoteFile } from './downloadRemoteFile';

let count = 0;

/** The content of a file at the service, without the "data:" in front. Fails when it can't be had. */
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

import { files } from '@/platform/files';
import { jLogger } from '../logging/jLogger';

/** Opens a file of the cache. If no app can open it, the person can save it instead. */
export async function viewOrSave(path: string, mimeType?: string): Promise<void> {
  try {
    await files.view(path, { mimeType });
  } catch (failure) {
    jLogger.warn(failure, 'FileViewer error');
    const fileName = path.slice(path.lastIndexOf('/') + 1);
    await files.save(path, { fileName, mimeType });
  }
}

import { files } from '@/platform/files';
import { jLogger } from '../logging/jLogger';

/** Shows a file of the cache; one that nothing on the device can show may still be kept. */
export async function viewOrSave(path: string, mimeType?: string): Promise<void> {
  try {
    await files.view(path, { mimeType });
  } catch (failure) {
    jLogger.warn(failure, 'FileViewer error');
    const fileName = path.slice(path.lastIndexOf('/') + 1);
    await files.save(path, { fileName, mimeType });
  }
}

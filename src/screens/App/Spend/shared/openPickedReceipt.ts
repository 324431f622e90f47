/*
 * Writes the base64 data of a picked receipt to a file in the cache folder, then hands its path to
 * `viewOrSave`.
 */
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import { viewOrSave } from '@/core/files/viewOrSave';
import { files } from '@/platform/files';
import { ensureFileNameExtension, getSafeFileName } from '@/utils/safeFileNames';

/** Opens a receipt that isn't uploaded yet in the system's viewer. */
export async function openPickedReceipt({ fileName, type, base64 }: PickedAttachment) {
  const name = ensureFileNameExtension(getSafeFileName(fileName || 'receipt'), type, '');
  const path = `${files.cacheDirectory}receipts/${name}`;
  // Cuts off the prefix of a data URL: 'data:image/png;base64,AAAA' leaves 'AAAA'. Without a comma
  // `indexOf` gives -1, so the slice begins at 0 and keeps the whole text.
  await files.writeBase64(path, base64.slice(base64.indexOf(',') + 1), type);
  await viewOrSave(path, type);
}

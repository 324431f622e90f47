import { getFileSizeString } from '@/utils/fileSizes';

/** The service sends a text to show in some places and a number of bytes in others. */
export function writeFileSize(size: number | string | null | undefined): string {
  const bytes = Number(size ?? 0);
  return Number.isNaN(bytes) ? String(size) : getFileSizeString(bytes);
}

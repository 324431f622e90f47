import dayjs from 'dayjs';
import { fetchRemoteFileAsBase64WithBlob } from '@/core/files/fetchRemoteFileAsBase64WithBlob';
import { jLogger } from '@/core/logging/jLogger';

const KNOWN: [part: string, type: string][] = [
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['pdf', 'application/pdf'],
];

/** The MIME type with which a picked file is sent. */
export function getProperMimeType(file: { type?: string | null } | null | undefined): string {
  const type = file?.type;
  if (!type) return 'image/jpeg';
  return KNOWN.find(([part]) => type.includes(part))?.[1] ?? type;
}

/** Downloads a stored receipt, so that it can be sent again. Returns null when that fails. */
export async function convertHttpsUriToBase64(address: string): Promise<string | null> {
  try {
    return await fetchRemoteFileAsBase64WithBlob(address);
  } catch (failure) {
    jLogger.warn(failure, 'Error converting HTTPS URI to Base64');
    return null;
  }
}

/** The earliest permitted date of a purchase. */
export const getCalendarYearStart = (): Date => dayjs().startOf('year').toDate();

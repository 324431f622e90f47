import { getSafeExtensionFromUrl } from '@/utils/safeFileNames';

const PAGE = /^\s*<(!doctype html|html)\b/i;
const JSON_TEXT = /^\s*[[{]/;

/** How much of a file tells what it is. */
export const TELLING_LENGTH = 200;

/**
 * Fails where an answer with status 200 isn't the file: networks on the way answer with their own page, and
 * services with a refusal in JSON or with nothing. An address that names such a file means it.
 */
export function expectFile(address: string, mimeType: string, beginning: string): void {
  const isOther = PAGE.test(beginning) || (/json/i.test(mimeType) && JSON_TEXT.test(beginning));
  const isMeant = /^(html?|json)$/.test(getSafeExtensionFromUrl(address));
  if (!beginning || (isOther && !isMeant)) throw new Error('The answer is not the file');
}

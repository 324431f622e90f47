import { getSafeExtensionFromUrl } from '@/utils/safeFileNames';

const PAGE = /^\s*<(!doctype html|html)\b/i;
const JSON_TEXT = /^\s*[[{]/;

/** So many characters from the beginning of a file are enough to recognise its kind. */
export const TELLING_LENGTH = 200;

/**
 * Fails when a response with status 200 doesn't hold the requested file: a network may answer with
 * its login page, and the service with an error in JSON or an empty body. Web pages and JSON are
 * accepted where the address itself ends in .html or .json.
 */
export function expectFile(address: string, mimeType: string, beginning: string): void {
  const isOther = PAGE.test(beginning) || (/json/i.test(mimeType) && JSON_TEXT.test(beginning));
  const isMeant = /^(html?|json)$/.test(getSafeExtensionFromUrl(address));
  if (!beginning || (isOther && !isMeant)) throw new Error('The answer is not the file');
}

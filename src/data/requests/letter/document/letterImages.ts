/**
 * How many milliseconds an image may take, both when it is fetched and when the letter is rendered.
 */
export const LETTER_IMAGE_LOAD_TIMEOUT_MS = 10_000;

/** An empty image, one pixel high, in place of images that can't be loaded. */
export const LETTER_IMAGE_FALLBACK_SOURCE =
  'data:image/svg+xml;base64,PHN2ZyB4bWxucz0iaHR0cDovL3d3dy53My5vcmcvMjAwMC9zdmciIGhlaWdodD0iMSI+PC9zdmc+';

const IMAGE_TAG = /<img(?=\W)[^>]*>/gi;
const REMOTE_SOURCE = /(\ssrc\s*=\s*)(["'])(https?:\/\/[^"']*)\2/i;

/** Replaces the address of each remote image with what `change` returns for it. */
export const replaceRemoteImages = (html: string, change: (address: string) => string): string =>
  html.replace(IMAGE_TAG, (tag) =>
    tag.replace(
      REMOTE_SOURCE,
      (_, start: string, quote: string, address: string) =>
        `${start}${quote}${change(address)}${quote}`,
    ),
  );

/**
 * Returns the value of a query parameter in an address that was taken from HTML. Ignores the case
 * of its name.
 */
export function getHtmlUrlQueryParameter(address: string, name: string): string | null {
  const query = address.replaceAll('&amp;', '&').match(/\?([^?#]*)/)?.[1];
  if (!query) return null;
  try {
    for (const pair of query.split('&')) {
      const [key = '', ...value] = pair.split('=');
      if (decodeURIComponent(key).toLowerCase() === name.toLowerCase()) {
        return decodeURIComponent(value.join('='));
      }
    }
  } catch {
    // The address can't be decoded.
  }
  return null;
}

const SIGNED_AT = /^(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)Z$/;

/** Addresses of stored files are signed, and expire. */
function isExpired(address: string): boolean {
  const signedAt = getHtmlUrlQueryParameter(address, 'X-Amz-Date');
  const seconds = getHtmlUrlQueryParameter(address, 'X-Amz-Expires');
  const parts = signedAt?.match(SIGNED_AT);
  if (!parts || !seconds) return false;
  const [, year, month, day, hours, minutes, wholeSeconds] = parts;
  const start = Date.parse(`${year}-${month}-${day}T${hours}:${minutes}:${wholeSeconds}Z`);
  return Date.now() >= start + Number.parseInt(seconds, 10) * 1000;
}

const ANY_SOURCE = /\bsrc\s*=\s*(["'])(.+?)\1/i;

export const replaceExpiredImages = (html: string): string =>
  html.replace(IMAGE_TAG, (tag) => {
    const address = tag.match(ANY_SOURCE)?.[2];
    return address && isExpired(address)
      ? tag.replace(address, () => LETTER_IMAGE_FALLBACK_SOURCE)
      : tag;
  });

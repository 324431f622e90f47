/**
 * Cleans file names and finds an extension for those without one. A content type is looked up in
 * this table or gives its subtype; a name gives its ending; a URL gives what its query says, then
 * the ending of its path. `ensureFileNameExtension` combines them: the name's own extension first,
 * then a telling content type, then the URL, then the default.
 */
const EXTENSIONS: Readonly<Record<string, string>> = {
  'text/plain': 'txt',
  'application/msword': 'doc',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'xlsx',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation': 'pptx',
  'application/zip': 'zip',
  'image/svg+xml': 'svg',
};

export const DEFAULT_EXTENSION = 'bin';

/**
 * Drops parameters and case, so that "Text/Plain; charset=utf-8" finds the key "text/plain".
 */
const toMediaType = (contentType: string | null | undefined) =>
  (contentType ?? '').split(';')[0]?.trim().toLowerCase() ?? '';

/** Removes characters that an extension can't have. */
export const cleanExtension = (text: string): string =>
  text
    .trim()
    .toLowerCase()
    .replace(/^\.+/, '')
    .replace(/[^a-z0-9.+-]/g, '');

/** Replaces characters that have a meaning in file systems or URLs. */
export function getSafeFileName(name: string | null | undefined): string {
  const safe = (name ?? '').trim().replace(/[\\/:*?"<>|#%&]/g, '_');
  if (safe) return safe;
  const now = new Date();
  // Half of the seconds may end in .5; rounding down keeps the number whole.
  return `image_${Math.floor(now.getTime() + now.getSeconds() / 2)}`;
}

export function getSafeExtensionFromContentType(
  contentType: string | null | undefined,
  fallback = DEFAULT_EXTENSION,
): string {
  const mediaType = toMediaType(contentType);
  // The part before a "+" names the format: "image/svg+xml" gives "svg". Without a slash, the
  // whole text is the subtype.
  const subtype = mediaType
    .slice(mediaType.lastIndexOf('/') + 1)
    .split('+')[0]
    ?.trim();
  if (!subtype) return fallback;
  // `hasOwn` keeps a type such as "constructor" from finding an inherited property.
  const known = Object.hasOwn(EXTENSIONS, mediaType) ? EXTENSIONS[mediaType] : undefined;
  return (known ?? subtype).replace(/[^a-z0-9.+-]/g, '') || fallback;
}

/** The extension of a name: up to ten letters and digits, at least one of them a letter. */
export function getSafeExtensionFromFileName(name: string | null | undefined): string | undefined {
  const ending = name?.match(/\.([a-z0-9]{1,10})$/i)?.[1];
  // Without a letter it is rather a number: "version.2024" has no extension.
  return ending && /[a-z]/i.test(ending) ? ending.toLowerCase() : undefined;
}

function getExtensionFromDisposition(disposition: string): string | undefined {
  // This form is still percent-encoded after the query has been decoded. A malformed sequence
  // throws here, and the `catch` in `getSafeExtensionFromUrl` then reads the address without its
  // query.
  const extended = disposition.match(/filename\*=UTF-8''([^;]*)/i)?.[1];
  // Can't match the extended form, whose asterisk stands before the equals sign.
  const plain = disposition.match(/filename="?([^";]*)/i)?.[1];
  return (
    getSafeExtensionFromFileName(extended && decodeURIComponent(extended)) ??
    getSafeExtensionFromFileName(plain)
  );
}

/** Also reads the query, in which signed URLs often have the name or the type of the file. */
export function getSafeExtensionFromUrl(
  url: string | null | undefined,
  fallback = DEFAULT_EXTENSION,
): string {
  if (!url) return fallback;
  try {
    const { searchParams, pathname } = new URL(url);
    const contentType =
      searchParams.get('response-content-type') || searchParams.get('content-type');
    // Returns even if the type is of no use, so the path isn't consulted then.
    if (contentType) return getSafeExtensionFromContentType(contentType, fallback);
    const disposition = searchParams.get('response-content-disposition');
    return (
      (disposition && getExtensionFromDisposition(disposition)) ||
      getSafeExtensionFromFileName(pathname) ||
      fallback
    );
  } catch {
    // Relative addresses end up here, since `URL` throws without a base. The query is cut off
    // first: "files/x.png?y=1.zip" is a "png".
    return getSafeExtensionFromFileName(url.split('?')[0]) ?? fallback;
  }
}

/** The media type; undefined if it says nothing about the content, as `octet-stream` does. */
export function getSpecificContentType(contentType: string | null | undefined): string | undefined {
  const mediaType = toMediaType(contentType);
  return mediaType.includes('/') && !mediaType.endsWith('/octet-stream') ? mediaType : undefined;
}

export function ensureFileNameExtension(
  name: string,
  contentType: string | null | undefined,
  url?: string,
): string {
  // An existing extension stays, even if the content type contradicts it.
  if (getSafeExtensionFromFileName(name)) return name;
  // Serves as the fallback below, and is itself "bin" if the URL tells nothing.
  const fromUrl = getSafeExtensionFromUrl(url);
  return `${name}.${getSafeExtensionFromContentType(getSpecificContentType(contentType), fromUrl)}`;
}

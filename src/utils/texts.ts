/** The first `limit` characters and "...", so the result may be longer than `limit`. */
export function longTextHandler(text: string | null | undefined, limit = 15): string {
  if (!text || text.length <= limit) return text ?? '';
  const start = text.slice(0, limit).trim();
  return start && `${start}...`;
}

/** At most `limit` characters, the "..." included. */
export function truncateString(text: string, limit: number): string {
  return text.length <= limit ? text : `${text.slice(0, limit - 3)}...`;
}

/** "IN REVIEW" as "In review". */
export const toSentenceCase = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Standard Base64 of the text's UTF-8 bytes. */
export function encodedString(text: string): string {
  return btoa(String.fromCharCode(...new TextEncoder().encode(text)));
}

/** Whether a filter value is the identifier of a kind of request that a company made itself. */
export function isNumberID(text: string): boolean {
  return text !== '' && !Number.isNaN(Number(text));
}

/** Leaves out undefined values, but not null. */
export function queryStringParams(params: Record<string, unknown>): string {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&');
}

type FileNameParts = { extension: string; fileName: string; filePath: string };

/** Takes a file name, a path or an address. */
export function getFileExtensionAndName(text: string | null | undefined): FileNameParts | null {
  // The query of a signed URL may contain dots, so it is only searched if the path has no
  // extension.
  const path = text?.split('?')[0] ?? '';
  const name = path.slice(path.lastIndexOf('/') + 1).includes('.') ? path : (text ?? '');
  const pieces = name.split('.');
  const extension = pieces.pop()?.split('?')[0] ?? '';
  const fileName = pieces.pop()?.split('/').pop();
  if (fileName === undefined || extension.includes('/')) return null;
  return { extension, fileName, filePath: `/${fileName}.${extension}` };
}

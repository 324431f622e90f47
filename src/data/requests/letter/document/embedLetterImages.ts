/*
 * Replaces remote images in a letter with data URLs. A first pass over the three parts collects
 * the addresses, then all are fetched at the same time, and a second pass puts in the results.
 */
import { jLogger } from '@/core/logging/jLogger';
import { files } from '@/platform/files';
import { type LetterExportDocument, normalizeHtmlFragment } from './LetterExportDocument';
import {
  LETTER_IMAGE_FALLBACK_SOURCE,
  LETTER_IMAGE_LOAD_TIMEOUT_MS,
  replaceRemoteImages,
} from './letterImages';

/**
 * Can only reject. A rejection after the race is decided has no effect, so the timer needn't be
 * cleared.
 */
const failLate = () =>
  new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('Letter image took too long')), LETTER_IMAGE_LOAD_TIMEOUT_MS),
  );

/** Returns an image as a data URL, or null when its address leads to something else. */
export async function fetchImageAsDataUri(address: string): Promise<string | null> {
  // Images are fetched in parallel, so each download needs a path of its own.
  const path = `${files.cacheDirectory}letter-images/${Date.now()}-${Math.random()}`;
  const request = files.fetchToCache(address.replaceAll('&amp;', '&'), path);
  try {
    const { mimeType } = await Promise.race([request, failLate()]);
    // Drops parameters: `image/png; charset=x` becomes `image/png`.
    const type = mimeType.split(';')[0]?.trim() ?? '';
    if (type.startsWith('image/')) return `data:${type};base64,${await files.readBase64(path)}`;
    jLogger.warn(new Error(`Unexpected content type "${type}"`), 'Letter image left remote');
    return null;
  } finally {
    // A file that arrives after the timeout has to be removed as well.
    const remove = () => files.remove(path).catch(() => {});
    // Not awaited, so a slow download doesn't hold up the result. The image has been read by the
    // time this runs.
    request.then(remove, remove);
  }
}

/** Embeds the letter's images, so that it can be rendered without network. Never throws. */
export async function embedLetterImages(
  letter: LetterExportDocument,
): Promise<Required<LetterExportDocument>> {
  const pieces = [letter.header, letter.content, letter.footer].map(normalizeHtmlFragment);
  const addresses = new Set<string>();
  for (const piece of pieces) {
    // Used only to visit the addresses; the returned HTML is discarded.
    replaceRemoteImages(piece, (address) => {
      addresses.add(address);
      return address;
    });
  }

  const replacements = new Map(
    await Promise.all(
      [...addresses].map(async (address) => {
        // Catching here for each image keeps one failure from rejecting `Promise.all` and losing
        // the others.
        try {
          const embedded = await fetchImageAsDataUri(address);
          return [address, embedded ?? address] as const;
        } catch (failure) {
          jLogger.warn(failure, 'Letter image could not be embedded');
          return [address, LETTER_IMAGE_FALLBACK_SOURCE] as const;
        }
      }),
    ),
  );
  const [header = '', content = '', footer = ''] = pieces.map((piece) =>
    replaceRemoteImages(piece, (address) => replacements.get(address) ?? address),
  );
  return { header, content, footer };
}

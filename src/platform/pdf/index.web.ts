/*
 * Draws the HTML as page images, wraps them in a PDF and stores that in the cache directory;
 * drawing and writing code load on demand.
 */
import { files } from '../files';
import { readBase64 } from '../shared/readBase64.web';
import type { Pdf } from './contract';

export const pdf: Pdf = {
  fromHtml: async (html, { fileName, ...size }) => {
    const { drawPages } = await import('./drawPages.web');
    const { writePdf } = await import('./writePdf.web');
    const document = writePdf(await drawPages(html, size), size);
    const path = files.cacheDirectory + fileName;
    await files.writeBase64(path, await readBase64(document), document.type);
    return path;
  },
};

/*
 * Prints HTML to a temporary PDF with `expo-print`, then moves it to the requested name in the
 * cache directory.
 */
import { files } from '../files';
import type { Pdf } from './contract';

export const pdf: Pdf = {
  fromHtml: async (html, { fileName, width, height }) => {
    const { printToFileAsync } = await import('expo-print');
    const { uri } = await printToFileAsync({ html, width, height });
    const path = files.cacheDirectory + fileName;
    await files.move(uri, path);
    return path;
  },
};

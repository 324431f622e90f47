import { openedFiles } from '../native/expoFiles.ts';
import { appears } from './appears.ts';

/**
 * Waits until another app is asked to show a file of this name, and returns the MIME type that the
 * app was given.
 */
export const seesFile = async (name: string): Promise<string> =>
  (await appears(name, () => openedFiles.find(({ uri }) => decodeURI(uri).endsWith(`/${name}`))))
    .type;

import { openedFiles } from '../native/expoFiles.ts';
import { appears } from './appears.ts';

/** Waits until another app shows a file of this name; answers the type that it was told. */
export const seesFile = async (name: string): Promise<string> =>
  (await appears(name, () => openedFiles.find(({ uri }) => decodeURI(uri).endsWith(`/${name}`))))
    .type;

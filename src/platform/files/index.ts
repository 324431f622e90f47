import { fetch } from 'expo/fetch';
import { Directory, File, Paths } from 'expo-file-system';
import type { FileOptions, Files, SaveResult } from './contract';
import { downloadWith } from './downloadWith';
import { fetchFile } from './fetchFile';
import { pathToFileUri } from './pathToFileUri';
import { toSafeName } from './toSafeName';
import { endTransfers } from './transfers';

const CREATE_DOCUMENT = 'android.intent.action.CREATE_DOCUMENT';
/**
 * Folders of the cache: of this client, of the libraries that take, pick, scale, print and show
 * files for it, and of the service's responses that earlier releases kept.
 */
const FOLDERS = [
  'client',
  'Camera',
  'ImagePicker',
  'ImageManipulator',
  'DocumentPicker',
  'Print',
  'image_cache',
  'http-cache',
];

const cacheDirectory = `${new Directory(Paths.cache, 'client').uri.replace(/\/$/, '')}/`;

/**
 * Paths below `cacheDirectory` are not encoded, and a "#" in a name would cut the address off
 * there. Pickers return encoded addresses.
 */
const toAddress = (path: string) => (path.startsWith(cacheDirectory) ? pathToFileUri(path) : path);
const toFile = (path: string) => new File(toAddress(path));

/** Creates the missing parent folders of a file. */
function prepare(path: string): File {
  const file = toFile(path);
  if (!file.parentDirectory.exists) file.parentDirectory.create({ intermediates: true });
  return file;
}

async function save(path: string, options: FileOptions): Promise<SaveResult> {
  const { ResultCode, startActivityAsync } = await import('expo-intent-launcher');
  const source = toFile(path);
  const { resultCode, data } = await startActivityAsync(CREATE_DOCUMENT, {
    type: options.mimeType || source.type || 'application/octet-stream',
    category: 'android.intent.category.OPENABLE',
    extra: { 'android.intent.extra.TITLE': toSafeName(options.fileName) },
  });
  if (resultCode !== ResultCode.Success || !data) return 'cancelled';
  await new File(data).write(await source.bytes());
  return 'saved';
}

export const files: Files = {
  cacheDirectory,
  exists: async (path) => Paths.info(toAddress(path)).exists,
  writeBase64: (path, base64) => prepare(path).write(base64, { encoding: 'base64' }),
  readBase64: (path) => toFile(path).base64(),
  copy: (from, to) => toFile(from).copy(prepare(to), { overwrite: true }),
  move: (from, to) => toFile(from).move(prepare(to), { overwrite: true }),
  remove: async (path) => {
    const { exists, isDirectory } = Paths.info(toAddress(path));
    if (exists) (isDirectory ? new Directory(toAddress(path)) : toFile(path)).delete();
  },
  clear: async () => {
    endTransfers();
    for (const name of FOLDERS) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
  },
  getAddress: toAddress,
  fetchToCache: async (address, path, options) => {
    const { bytes, mimeType } = await fetchFile(address, (signal) =>
      fetch(address, { headers: options?.headers, signal }),
    );
    await prepare(path).write(bytes);
    return { path, mimeType };
  },
  save,
  download: downloadWith(() => files),
  view: (path, options) => toFile(path).preview(options),
};

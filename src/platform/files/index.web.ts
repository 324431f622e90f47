/*
 * Keeps the cache as blobs in memory, keyed by path; folders exist only as beginnings of those
 * paths. Downloads, copies and moves all store through `write`, and removal goes through `drop`,
 * so a blob and its object URL disappear together. Saving hands the browser a link to click, and
 * viewing opens a tab or falls back to saving.
 */
import { withoutCache } from '../http';
import { dropPickedFiles } from '../shared/pickedFiles.web';
import { readBase64 } from '../shared/readBase64.web';
import type { Files } from './contract';
import { downloadWith } from './downloadWith';
import { fetchFile } from './fetchFile';
import { toSafeName } from './toSafeName';
import { endTransfers } from './transfers';

/** Types that a browser shows itself and that can't run scripts; other files are saved instead. */
const VIEWABLE = /^(application\/pdf|text\/plain|image\/(png|jpeg|gif|webp|avif|bmp))$/;

const blobs = new Map<string, Blob>();
/**
 * Object URLs by path, created when first requested. An entry exists only while `blobs` has the
 * same path, and holds the blob in memory until it is revoked.
 */
const addresses = new Map<string, string>();

function read(path: string): Blob {
  const blob = blobs.get(path);
  if (!blob) throw new Error(`No file at ${path}`);
  return blob;
}

function write(path: string, blob: Blob) {
  // Revokes the address of the old content, so that the next `getAddress` makes one for the new
  // blob.
  drop(path);
  blobs.set(path, blob);
}

function drop(path: string) {
  blobs.delete(path);
  URL.revokeObjectURL(addresses.get(path) ?? '');
  addresses.delete(path);
}

function getAddress(path: string): string {
  // Repeated calls return the same address, so a picture doesn't reload at each render. A missing
  // file throws here, before anything is stored.
  const address = addresses.get(path) ?? URL.createObjectURL(read(path));
  addresses.set(path, address);
  return address;
}

const getName = (path: string) => path.slice(path.lastIndexOf('/') + 1);

function offer(blob: Blob, fileName: string) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(blob);
  link.download = toSafeName(fileName);
  link.click();
  // The browser may still be reading the blob after the click, so the address lives for another
  // minute.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/** The cache is kept in memory and is lost when the page reloads. */
export const files: Files = {
  cacheDirectory: 'cache:/',
  // A folder counts as existing while a file lies below it: `cache:/a` exists because of
  // `cache:/a/b.pdf`.
  exists: async (path) =>
    [...blobs.keys()].some((other) => other === path || other.startsWith(`${path}/`)),
  writeBase64: async (path, base64, type = '') => {
    // `atob` returns one character per byte, so the character codes are the bytes.
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    write(path, new Blob([bytes], { type }));
  },
  readBase64: async (path) => readBase64(read(path)),
  // The source is read before `write` drops the target, so a missing source leaves the target
  // untouched.
  copy: async (from, to) => write(to, read(from)),
  move: async (from, to) => {
    write(to, read(from));
    drop(from);
  },
  remove: async (path) => {
    // Ends the path with exactly one slash, so that removing `cache:/downloads/1` or
    // `cache:/downloads/1/` spares `cache:/downloads/12/a.pdf`.
    const folder = path.replace(/\/*$/, '/');
    for (const other of [...blobs.keys()]) {
      if (other === path || other.startsWith(folder)) drop(other);
    }
  },
  clear: async () => {
    // Downloads still running never settle after this, so none of them writes a file into the
    // emptied cache.
    endTransfers();
    dropPickedFiles();
    for (const path of [...blobs.keys()]) drop(path);
  },
  getAddress,
  fetchToCache: async (address, path, options) => {
    const { bytes, mimeType } = await fetchFile(address, (signal) =>
      fetch(address, { headers: options?.headers, ...withoutCache, signal }),
    );
    write(path, new Blob([bytes], { type: mimeType }));
    return { path, mimeType };
  },
  save: async (path, { fileName }) => {
    offer(read(path), fileName);
    return 'saved';
  },
  download: downloadWith(() => files),
  view: async (path, options) => {
    const blob = read(path);
    const type = options?.mimeType || blob.type;
    if (VIEWABLE.test(type)) {
      // Has its own address and the requested type, so the tab doesn't depend on the cached file,
      // which may be dropped meanwhile.
      const address = URL.createObjectURL(new Blob([blob], { type }));
      // When the browser blocks the new tab, the file is saved instead.
      if (!window.open(address, '_blank')) offer(blob, options?.title ?? getName(path));
      setTimeout(() => URL.revokeObjectURL(address), 60_000);
    } else offer(blob, options?.title ?? getName(path));
  },
};

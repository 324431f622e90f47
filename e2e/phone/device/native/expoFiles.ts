/*
 * Keeps the phone's file system in memory, as a set of folder URIs and a map from file URIs to
 * bytes. File and directory objects hold only a URI and look it up at each call, so several
 * objects for one URI see the same content. A file can only be written into a folder that exists,
 * and at first there are just two.
 */
import { Buffer } from 'node:buffer';
import { SharedObject } from './expoClasses.ts';

const FILES = 'file:///data/user/0/app/files';
const CACHE = 'file:///data/user/0/app/cache';

/** Folders by their URIs, without the trailing slash. */
const folders = new Set([FILES, CACHE]);
const files = new Map<string, Uint8Array>();

/**
 * Folders are stored without a final slash, so `…/files/` and `…/files` must lead to the same
 * entry.
 */
const toPlace = (uri: string) => uri.replace(/\/+$/, '');
/**
 * The folder of `…/files/a/b.txt` is `…/files/a`.
 */
const getFolder = (uri: string) => uri.slice(0, uri.lastIndexOf('/'));

type Options = { encoding?: string; intermediates?: boolean; overwrite?: boolean };

/** MIME types that the phone's apps can show, by the file's extension. */
const TYPES: Record<string, string> = {
  jpg: 'image/jpeg',
  pdf: 'application/pdf',
  png: 'image/png',
  txt: 'text/plain',
};

/** Files that another app was asked to show. */
export const openedFiles: { uri: string; type: string }[] = [];

class FileSystemFile extends SharedObject {
  uri: string;

  constructor(uri: string) {
    super();
    this.uri = toPlace(uri);
  }
  validatePath() {}
  get exists() {
    return files.has(this.uri);
  }
  get size() {
    return files.get(this.uri)?.length ?? 0;
  }
  get type() {
    // A name such as `bill.pdf` gives `application/pdf`, and an unlisted extension gives null.
    return TYPES[this.uri.slice(this.uri.lastIndexOf('.') + 1)] ?? null;
  }
  #read() {
    const content = files.get(this.uri);
    // An empty file passes, as an empty array is truthy.
    if (!content) throw new Error(`There is no file ${this.uri}`);
    return content;
  }
  #write(uri: string, content: Uint8Array) {
    if (!folders.has(getFolder(uri))) throw new Error(`There is no folder for ${uri}`);
    files.set(uri, content);
  }
  async write(content: string | Uint8Array, { encoding }: Options = {}) {
    const bytes =
      typeof content === 'string'
        ? Buffer.from(content, encoding === 'base64' ? 'base64' : 'utf8')
        : content;
    // Stores a copy, so that later changes to the caller's array don't reach the file.
    this.#write(this.uri, Uint8Array.from(bytes));
  }
  async bytes() {
    return Uint8Array.from(this.#read());
  }
  async base64() {
    return Buffer.from(this.#read()).toString('base64');
  }
  async copy({ uri }: FileSystemFile, { overwrite }: Options = {}) {
    if (files.has(uri) && !overwrite) throw new Error(`There is a file ${uri} already`);
    this.#write(uri, this.#read());
  }
  async move(to: FileSystemFile, options?: Options) {
    // The copy comes first: if it fails, the source is still there and this object keeps its URI.
    await this.copy(to, options);
    this.delete();
    this.uri = to.uri;
  }
  delete() {
    if (!files.delete(this.uri)) throw new Error(`There is no file ${this.uri}`);
  }
  async preview({ mimeType = this.type }: { mimeType?: string | null } = {}) {
    // Reads only to fail when the file doesn't exist.
    this.#read();
    if (!mimeType || !Object.values(TYPES).includes(mimeType))
      throw new Error(`No app can show files of the type ${mimeType}`);
    openedFiles.push({ uri: this.uri, type: mimeType });
  }
}

class FileSystemDirectory extends SharedObject {
  readonly uri: string;

  constructor(uri: string) {
    super();
    this.uri = toPlace(uri);
  }
  validatePath() {}
  get exists() {
    return folders.has(this.uri);
  }
  create({ intermediates }: Options = {}) {
    const above = getFolder(this.uri);
    if (!folders.has(above)) {
      if (!intermediates) throw new Error(`There is no folder for ${this.uri}`);
      // Creates the missing folders from the top down, since each call first ensures the one above
      // it.
      new FileSystemDirectory(above).create({ intermediates });
    }
    folders.add(this.uri);
  }
  delete() {
    if (!folders.delete(this.uri)) throw new Error(`There is no folder ${this.uri}`);
    // The slash in the prefix spares neighbours: deleting `…/a` removes `…/a/x` but not `…/ab`.
    for (const all of [folders, files])
      for (const uri of all.keys()) if (uri.startsWith(`${this.uri}/`)) all.delete(uri);
  }
  listAsRecords() {
    // Lists direct children only, as anything deeper has another folder.
    return [...folders, ...files.keys()]
      .filter((uri) => getFolder(uri) === this.uri)
      .map((uri) => ({ uri, isDirectory: folders.has(uri) }));
  }
}

export const expoFiles = {
  FileSystemFile,
  FileSystemDirectory,
  documentDirectory: `${FILES}/`,
  cacheDirectory: `${CACHE}/`,
  bundleDirectory: 'asset:///',
  info: (uri: string) => {
    const isDirectory = folders.has(toPlace(uri));
    const exists = isDirectory || files.has(uri);
    return { exists, isDirectory: exists ? isDirectory : null };
  },
};

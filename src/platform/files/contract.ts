export type FileOptions = {
  /** Name offered to the person; separators are replaced. */
  fileName: string;
  mimeType?: string;
};

export type FetchOptions = { headers?: Record<string, string> };

/** `cancelled`: the person closed the save dialog. */
export type SaveResult = 'saved' | 'cancelled';

export type Files = {
  /** Folder for files that the client may lose; ends with a slash. Folders below it make themselves. */
  readonly cacheDirectory: string;
  exists: (path: string) => Promise<boolean>;
  writeBase64: (path: string, base64: string, mimeType?: string) => Promise<void>;
  readBase64: (path: string) => Promise<string>;
  /** An existing target is replaced. */
  copy: (from: string, to: string) => Promise<void>;
  move: (from: string, to: string) => Promise<void>;
  /** Removes a file or a folder with all it holds; nothing happens when there is none. */
  remove: (path: string) => Promise<void>;
  /** Removes every file that was downloaded, picked or made, also what is still on its way. Part of signing out. */
  clear: () => Promise<void>;
  /** Address under which the client's own screens can draw a picture of the cache. */
  getAddress: (path: string) => string;
  /** Fetches an address into a file of the cache. Fails on any answer but 2xx, and on one that is no file. */
  fetchToCache: (
    address: string,
    path: string,
    options?: FetchOptions,
  ) => Promise<{ path: string; mimeType: string }>;
  /** Hands a copy of a file of the cache to the system's save dialog. */
  save: (path: string, options: FileOptions) => Promise<SaveResult>;
  /** Fetches an address and hands the bytes to the system's save dialog. */
  download: (address: string, options: FileOptions & FetchOptions) => Promise<SaveResult>;
  /** Shows a file of the cache in the system's viewer. Fails when nothing can show it. */
  view: (path: string, options?: { mimeType?: string; title?: string }) => Promise<void>;
};

export type FileOptions = {
  /** Name suggested in the save dialog; path separators are replaced. */
  fileName: string;
  mimeType?: string;
};

export type FetchOptions = { headers?: Record<string, string> };

/** `cancelled`: the person closed the save dialog. */
export type SaveResult = 'saved' | 'cancelled';

export type Files = {
  /**
   * Folder for files that may be deleted at any time; ends with a slash. Subfolders are created on
   * demand.
   */
  readonly cacheDirectory: string;
  exists: (path: string) => Promise<boolean>;
  writeBase64: (path: string, base64: string, mimeType?: string) => Promise<void>;
  readBase64: (path: string) => Promise<string>;
  /** An existing target is replaced. */
  copy: (from: string, to: string) => Promise<void>;
  move: (from: string, to: string) => Promise<void>;
  /** Removes a file, or a folder with its content. Does nothing when there is none. */
  remove: (path: string) => Promise<void>;
  /**
   * Removes every file that was downloaded, picked or created, and drops running downloads. Part of
   * signing out.
   */
  clear: () => Promise<void>;
  /** Address with which an image component can show a picture from the cache. */
  getAddress: (path: string) => string;
  /**
   * Downloads an address into a file of the cache. Fails unless the response is 2xx and holds a
   * file, and when nothing arrives for half a minute.
   */
  fetchToCache: (
    address: string,
    path: string,
    options?: FetchOptions,
  ) => Promise<{ path: string; mimeType: string }>;
  /** Opens the system's save dialog for a copy of a file of the cache. */
  save: (path: string, options: FileOptions) => Promise<SaveResult>;
  /** Downloads an address and opens the system's save dialog for the file. */
  download: (address: string, options: FileOptions & FetchOptions) => Promise<SaveResult>;
  /** Shows a file of the cache in the system's viewer. Fails when nothing can show it. */
  view: (path: string, options?: { mimeType?: string; title?: string }) => Promise<void>;
};

export type DownloadOptions = {
  headers?: Record<string, string>;
  /** Name offered to the person; separators are replaced. */
  fileName: string;
  mimeType?: string;
};

/** `cancelled`: the person closed the save dialog. */
export type SaveResult = 'saved' | 'cancelled';

export type Files = {
  /** Folder for files that the client may lose; ends with a slash. */
  readonly cacheDirectory: string;
  exists: (path: string) => Promise<boolean>;
  writeBase64: (path: string, base64: string) => Promise<void>;
  readBase64: (path: string) => Promise<string>;
  copy: (from: string, to: string) => Promise<void>;
  /** Removes a file or a folder with all it holds; nothing happens when there is none. */
  remove: (path: string) => Promise<void>;
  /** Fetches an address into a file of the cache. Fails on any answer but 2xx. */
  fetchToCache: (
    address: string,
    path: string,
    options?: { headers?: Record<string, string> },
  ) => Promise<{ path: string; mimeType: string }>;
  /** Fetches an address and hands the bytes to the system's download or save dialog. */
  download: (address: string, options: DownloadOptions) => Promise<SaveResult>;
  /** Shows a file of the cache in the system's viewer. */
  view: (path: string, options?: { mimeType?: string; title?: string }) => Promise<void>;
};

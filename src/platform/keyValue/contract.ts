export type StoredValue = string | number | boolean;

/** A synchronous store of typed values; each is read back with the type it was written with. */
export type KeyValueStore = {
  getString: (key: string) => string | undefined;
  getNumber: (key: string) => number | undefined;
  getBoolean: (key: string) => boolean | undefined;
  set: (key: string, value: StoredValue) => void;
  contains: (key: string) => boolean;
  remove: (key: string) => void;
  clearAll: () => void;
};

export type KeyValueStores = {
  open: (id: string, encryptionKey?: string) => KeyValueStore;
  /** Deletes the store from the device, whatever it was encrypted with. */
  delete: (id: string) => void;
  /**
   * A browser may show the client in several tabs. Takes over what another one changes in this store, and
   * tells which key was there before or is there now.
   */
  follow: (
    id: string,
    onChange: (change: { key: string; wasThere: boolean; isThere: boolean }) => void,
  ) => void;
};

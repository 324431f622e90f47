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
   * Applies the changes that another browser tab makes to this store, and reports for each changed
   * key whether it existed before and exists now.
   */
  follow: (
    id: string,
    onChange: (change: { key: string; wasThere: boolean; isThere: boolean }) => void,
  ) => void;
};

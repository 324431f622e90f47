/*
 * Keeps typed values in memory and mirrors them as JSON in the browser's storage, under names made
 * of the store's id, a slash and the key. A store loads its entries once, when its id is first
 * opened; later reads don't touch the storage, so another tab's changes reach the memory only
 * after `follow` has been called. Each id has one shared instance, so callers, `follow` and
 * `delete` work on the same memory.
 */
import { browserStorage } from '../shared/browserStorage.web';
import type { KeyValueStore, KeyValueStores, StoredValue } from './contract';

/** Reads are answered from memory; each write goes through to the browser's storage. */
class LocalStore implements KeyValueStore {
  readonly prefix: string;
  private readonly values = new Map<string, StoredValue>();

  constructor(id: string) {
    // The slash keeps `general` from claiming the entries of `general2`.
    this.prefix = `${id}/`;
    for (const name of browserStorage.getKeys()) {
      if (!name.startsWith(this.prefix)) continue;
      const value = parse(browserStorage.getItem(name));
      if (value !== undefined) this.values.set(name.slice(this.prefix.length), value);
    }
  }

  getString = (key: string) => {
    const value = this.values.get(key);
    return typeof value === 'string' ? value : undefined;
  };
  getNumber = (key: string) => {
    const value = this.values.get(key);
    return typeof value === 'number' ? value : undefined;
  };
  getBoolean = (key: string) => {
    const value = this.values.get(key);
    return typeof value === 'boolean' ? value : undefined;
  };
  contains = (key: string) => this.values.has(key);

  set = (key: string, value: StoredValue) => {
    // The storage comes first: if this throws, the memory keeps its former value and doesn't run
    // ahead of it.
    browserStorage.setItem(this.prefix + key, JSON.stringify(value));
    this.values.set(key, value);
  };

  remove = (key: string) => {
    this.values.delete(key);
    browserStorage.removeItem(this.prefix + key);
  };

  /** Updates only the memory: another tab has already written the value to the storage. */
  takeOver = (key: string, text: string | null) => {
    const value = parse(text);
    if (value === undefined) this.values.delete(key);
    else this.values.set(key, value);
  };

  clearAll = () => {
    this.values.clear();
    // Not only the known keys: another tab may have written more.
    for (const name of browserStorage.getKeys()) {
      if (name.startsWith(this.prefix)) browserStorage.removeItem(name);
    }
  };
}

/**
 * The JSON carries the type: `"5"` in quotes gives a string, a bare `5` a number. Text that isn't
 * JSON, and JSON of another type such as an object, gives undefined, which callers treat as no
 * entry.
 */
function parse(text: string | null): StoredValue | undefined {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return ['string', 'number', 'boolean'].includes(typeof value)
      ? (value as StoredValue)
      : undefined;
  } catch {
    return undefined;
  }
}

const stores = new Map<string, LocalStore>();

function open(id: string): LocalStore {
  const store = stores.get(id) ?? new LocalStore(id);
  stores.set(id, store);
  return store;
}

export const keyValue: KeyValueStores = {
  // The encryption key is ignored: without a keystore to protect it, encryption would be useless.
  open,
  // The emptied instance stays in `stores`, so whoever holds it can go on using it.
  delete: (id) => open(id).clearAll(),
  follow: (id, onChange) => {
    const store = open(id);
    window.addEventListener('storage', ({ key: name, newValue }) => {
      if (!name?.startsWith(store.prefix)) return;
      const key = name.slice(store.prefix.length);
      // Has to be read before `takeOver` changes the memory: for a new key `wasThere` is false and
      // `isThere` true.
      const wasThere = store.contains(key);
      store.takeOver(key, newValue);
      onChange({ key, wasThere, isThere: store.contains(key) });
    });
  },
};

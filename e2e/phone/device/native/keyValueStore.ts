/*
 * Stands in for the native side of the client's key-value storage. The client asks `nitroProxy`
 * for a factory by name, and the factory opens stores over maps that begin with the plan's
 * content. Values live in these maps by store id, so opening an id again finds what was written
 * before.
 */
import { plan } from '../plan.ts';

type Value = string | number | boolean | ArrayBuffer;
type Settings = { id: string; encryptionKey?: string; encryptionType?: string };

const stores = new Map<string, Map<string, Value>>(
  Object.entries(plan.stores).map(([id, values]) => [id, new Map(Object.entries(values))]),
);

/** A store of `react-native-mmkv`, which rejects the same keys and values as the native code. */
function openStore({ id, encryptionKey = '', encryptionType }: Settings) {
  // Lengths up to the limit pass: a key of 20 characters works with `AES-256` and throws
  // otherwise.
  if (encryptionKey.length > (encryptionType === 'AES-256' ? 32 : 16))
    throw new Error(`The key of the store ${id} is too long`);
  // Opening an unknown id creates an empty store, which `existsMMKV` then reports.
  const values = stores.get(id) ?? new Map<string, Value>();
  stores.set(id, values);
  // Listeners belong to this opened object, whereas the values are shared with others of the same
  // id.
  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => {
    for (const listener of listeners) listener(key);
  };
  // A value is returned only to the getter of its type: after `set('n', 5)`, `getNumber` gives 5
  // and `getString` undefined. Buffers have the type `object`.
  const get = (type: string) => (key: string) => {
    const value = values.get(key);
    return typeof value === type ? value : undefined;
  };
  return {
    id,
    get length() {
      return values.size;
    },
    set(key: string, value: Value) {
      const isKept = /^(string|number|boolean)$/.test(typeof value) || value instanceof ArrayBuffer;
      if (key === '' || !isKept) throw new Error(`The store ${id} can't keep ${key} = ${value}`);
      // Stored before the listeners are told, so that they read the new value.
      values.set(key, value);
      tell(key);
    },
    getString: get('string'),
    getNumber: get('number'),
    getBoolean: get('boolean'),
    getBuffer: get('object'),
    contains: (key: string) => values.has(key),
    getAllKeys: () => [...values.keys()],
    remove(key: string) {
      const wasThere = values.delete(key);
      tell(key);
      return wasThere;
    },
    clearAll: () => values.clear(),
    recrypt: () => undefined,
    encrypt: () => undefined,
    decrypt: () => undefined,
    trim: () => undefined,
    addOnValueChangedListener(listener: (key: string) => void) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
}

/** Functions that create native objects, by the names under which packages request them. */
const HYBRID_OBJECTS: Record<string, () => object> = {
  MMKVFactory: () => ({
    createMMKV: openStore,
    // The next opening of this id starts empty.
    deleteMMKV: (id: string) => stores.delete(id),
    existsMMKV: (id: string) => stores.has(id),
    initializeMMKV: () => undefined,
    defaultMMKVInstanceId: 'mmkv.default',
  }),
  MMKVPlatformContext: () => ({ getBaseDirectory: () => '/data/user/0/app/files/mmkv' }),
};

export const nitroProxy = {
  createHybridObject(name: string) {
    const create = HYBRID_OBJECTS[name];
    if (!create) throw new Error(`Nothing is registered as "${name}"`);
    return create();
  },
  hasHybridObject: (name: string) => name in HYBRID_OBJECTS,
};

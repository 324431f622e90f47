import type { KeyValueStore } from '@/platform/keyValue/contract';
import { getStorage } from './getStorage';
import { dedupedInitializeMigratedStorage, getIsMigratedStorageReady } from './migratedStorage';

/**
 * Synchronous once the storage is ready, so that zustand stores created later have their stored
 * state at the first render.
 */
function withStore<Result>(act: (store: KeyValueStore) => Result): Result | Promise<Result> {
  if (getIsMigratedStorageReady()) return act(getStorage().storePersist);
  return dedupedInitializeMigratedStorage().then((storage) => act(storage.storePersist));
}

/** Storage for the `persist` middleware of zustand stores. */
export const jsonStateStorage = {
  getItem: (name: string) => withStore((store) => store.getString(name) ?? null),
  setItem: (name: string, text: string) => withStore((store) => store.set(name, text)),
  removeItem: (name: string) => withStore((store) => store.remove(name)),
};

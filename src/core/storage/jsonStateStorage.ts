import type { KeyValueStore } from '@/platform/keyValue/contract';
import { getStorage } from './getStorage';
import { dedupedInitializeMigratedStorage, getIsMigratedStorageReady } from './migratedStorage';

/** Acts at once when storage is ready, so that a state holder made later starts with its saved state. */
function withStore<Result>(act: (store: KeyValueStore) => Result): Result | Promise<Result> {
  if (getIsMigratedStorageReady()) return act(getStorage().storePersist);
  return dedupedInitializeMigratedStorage().then((storage) => act(storage.storePersist));
}

/** Where small persisted state holders keep their JSON text. */
export const jsonStateStorage = {
  getItem: (name: string) => withStore((store) => store.getString(name) ?? null),
  setItem: (name: string, text: string) => withStore((store) => store.set(name, text)),
  removeItem: (name: string) => withStore((store) => store.remove(name)),
};

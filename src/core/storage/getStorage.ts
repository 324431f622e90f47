import { keyValue } from '@/platform/keyValue';
import { shareRun } from '@/utils/shareRun';
import { getOrCreateEncryptionKey } from './encryptionKey';
import { Storage } from './Storage';

let storage: Storage | undefined;

async function initializeStorage(): Promise<Storage> {
  const key = await getOrCreateEncryptionKey(() => keyValue.delete('profile'));
  storage = new Storage({
    profile: keyValue.open('profile', key),
    general: keyValue.open('general'),
    storePersist: keyValue.open('storePersist'),
    persist: keyValue.open('persist'),
  });
  return storage;
}

export const dedupedInitializeStorage = shareRun(initializeStorage);

export const getIsStorageInitialized = () => storage !== undefined;

export function getStorage(): Storage {
  if (!storage) {
    throw new Error('Storage is not initialized. Call dedupedInitializeStorage first.');
  }
  return storage;
}

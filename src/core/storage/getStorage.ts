/*
 * Opens the key-value stores once and shares the resulting `Storage` through a module variable.
 * The encryption key has to be there first, so initialization is asynchronous, while `getStorage`
 * is synchronous and throws until it has finished.
 */
import { keyValue } from '@/platform/keyValue';
import type { KeyValueStore } from '@/platform/keyValue/contract';
import { shareRun } from '@/utils/shareRun';
import { getOrCreateEncryptionKey } from './encryptionKey';
import { Storage } from './Storage';

let storage: Storage | undefined;

/**
 * Both stores are encrypted with the replaced key. The others are opened without one and survive.
 */
function deleteEncryptedStores() {
  keyValue.delete('profile');
  keyValue.delete('drafts');
}

async function initializeStorage(): Promise<Storage> {
  const key = await getOrCreateEncryptionKey(deleteEncryptedStores);
  let drafts: KeyValueStore | undefined;
  storage = new Storage({
    profile: keyValue.open('profile', key),
    general: keyValue.open('general'),
    storePersist: keyValue.open('storePersist'),
    persist: keyValue.open('persist'),
    openDrafts: () => {
      // Opened at the first access, then reused.
      drafts ??= keyValue.open('drafts', key);
      return drafts;
    },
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

import { shareRun } from '@/utils/shareRun';
import { dedupedInitializeStorage } from './getStorage';
import { migrateOnce } from './migrateFromLegacyStore';

let isReady = false;

export async function initializeMigratedStorage() {
  const storage = await dedupedInitializeStorage();
  await migrateOnce(storage);
  isReady = true;
  return storage;
}

/**
 * Opens the storage and migrates old data, once for all callers. Code that runs early has to wait
 * for it.
 */
export const dedupedInitializeMigratedStorage = shareRun(initializeMigratedStorage);

export const getIsMigratedStorageReady = () => isReady;

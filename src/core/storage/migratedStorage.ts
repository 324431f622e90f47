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

/** What every early reader of storage waits for. */
export const dedupedInitializeMigratedStorage = shareRun(initializeMigratedStorage);

export const getIsMigratedStorageReady = () => isReady;

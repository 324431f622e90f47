import { shareRun } from '@/utils/shareRun';
import { dedupedInitializeStorage } from './getStorage';

let isReady = false;

/** What every early reader of storage waits for. */
export const dedupedInitializeMigratedStorage = shareRun(async () => {
  const storage = await dedupedInitializeStorage();
  isReady = true;
  return storage;
});

export const getIsMigratedStorageReady = () => isReady;

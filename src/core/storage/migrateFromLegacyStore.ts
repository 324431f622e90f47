import { legacyStore } from '@/platform/legacyStore';
import { jLogger } from '../logging/jLogger';
import { getStorage } from './getStorage';
import {
  getIsAppOwnedKey,
  LEGACY_PUSH_TOKEN,
  LEGACY_SECOND_REGION,
  LEGACY_TOKEN,
  LEGACY_USER_KEYS,
  MOVED_KEYS,
} from './legacyKeys';
import type { Storage } from './Storage';
import { PersistStorageKeysEnum } from './storageKeys';

const CONVERSIONS = {
  text: (text: string) => text,
  boolean: (text: string) => text === 'true',
  number: (text: string) => (Number.isFinite(Number(text)) ? Number(text) : undefined),
};

/** What the device keeps already is newer than what an earlier release left. */
function moveValue(storage: Storage, key: string, text: string): void {
  for (const name of ['general', 'persist', 'storePersist'] as const) {
    const move = MOVED_KEYS[name][key];
    if (!move) continue;
    const [to, kind] = move;
    const value = CONVERSIONS[kind](text);
    if (value !== undefined && !storage[name].contains(to)) storage[name].set(to, value);
  }
}

/** Takes over what an earlier release kept. After a failure nothing is lost: it can run again. */
export async function migrateFromLegacyStore(storage: Storage): Promise<void> {
  const keys = (await legacyStore.getKeys()).filter(getIsAppOwnedKey);
  if (keys.length === 0) return;
  let isSecondRegion = false;
  for (const [key, text] of await legacyStore.getMany(keys)) {
    if (!text) continue;
    if (key === LEGACY_TOKEN) {
      if (!storage.accessToken) storage.setTokens(text);
    } else if (key === LEGACY_PUSH_TOKEN) storage.fcmToken ??= text;
    else if (key === LEGACY_SECOND_REGION) isSecondRegion = text === 'true';
    else moveValue(storage, key, text);
  }
  // The region itself, where it was kept, says more than the flag of a still older release.
  if (isSecondRegion) storage.clientEnv ??= 'oci';
  await legacyStore.removeMany(keys);
}

const getIsMigrated = (storage: Storage) =>
  storage.persist.getBoolean(PersistStorageKeysEnum.MIGRATION_DONE) === true;

/** A failed move doesn't keep anybody out: the next start goes on with it. */
export async function migrateOnce(storage: Storage): Promise<void> {
  if (getIsMigrated(storage)) return;
  try {
    await migrateFromLegacyStore(storage);
    storage.persist.set(PersistStorageKeysEnum.MIGRATION_DONE, true);
  } catch (error) {
    jLogger.error(error, 'Failed to migrate from the legacy store to the new storage');
  }
}

/** Else an unfinished move would sign the person in again at the next start. */
export async function removeLegacyUserData(): Promise<void> {
  if (getIsMigrated(getStorage())) return;
  try {
    await legacyStore.removeMany(LEGACY_USER_KEYS);
  } catch (error) {
    jLogger.error(error, 'Failed to remove the legacy user data');
  }
}

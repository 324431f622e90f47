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

/** Moves a value to its new key, unless that already has one, which is newer. */
function moveValue(storage: Storage, key: string, text: string): void {
  for (const name of ['general', 'persist', 'storePersist'] as const) {
    const move = MOVED_KEYS[name][key];
    if (!move) continue;
    const [to, kind] = move;
    const value = CONVERSIONS[kind](text);
    if (value !== undefined && !storage[name].contains(to)) storage[name].set(to, value);
  }
}

/**
 * Moves the data of an earlier release into the new storage. The old data is only deleted at the
 * end, so it can run again after an error.
 */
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
  // A stored region takes precedence over this flag of a still older release.
  if (isSecondRegion) storage.clientEnv ??= 'oci';
  await legacyStore.removeMany(keys);
}

const getIsMigrated = (storage: Storage) =>
  storage.persist.getBoolean(PersistStorageKeysEnum.MIGRATION_DONE) === true;

/**
 * Runs the migration until it has succeeded once. After an error the client starts all the same,
 * and the next start tries again.
 */
export async function migrateOnce(storage: Storage): Promise<void> {
  if (getIsMigrated(storage)) return;
  try {
    await migrateFromLegacyStore(storage);
    storage.persist.set(PersistStorageKeysEnum.MIGRATION_DONE, true);
  } catch (error) {
    jLogger.error(error, 'Failed to migrate from the legacy store to the new storage');
  }
}

/**
 * Deletes personal data that wasn't migrated yet. Otherwise the next start would sign the person in
 * again.
 */
export async function removeLegacyUserData(): Promise<void> {
  if (getIsMigrated(getStorage())) return;
  try {
    await legacyStore.removeMany(LEGACY_USER_KEYS);
  } catch (error) {
    jLogger.error(error, 'Failed to remove the legacy user data');
  }
}

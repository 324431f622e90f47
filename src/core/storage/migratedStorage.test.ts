/*
 * Puts old entries into the browser storage, runs `initializeMigratedStorage` and checks both what
 * arrived in the new storage and what is left of the old entries. The storage is opened once and
 * shared by the tests, so it has to be emptied before each of them. Failures are simulated by
 * making one call of `legacyStore` reject, after which the next run uses the real method again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { legacyStore } from '@/platform/legacyStore';
import { browserStorage } from '@/platform/shared/browserStorage.web';
import { initializeMigratedStorage } from './migratedStorage';
import { removeLegacyUserData } from './migrateFromLegacyStore';

const storage = await initializeMigratedStorage();

const leave = (old: Record<string, string>) => {
  for (const [key, text] of Object.entries(old)) browserStorage.setItem(key, text);
};

beforeEach(() => {
  for (const key of browserStorage.getKeys()) {
    // Entries with this prefix are skipped here; the tokens are reset through `clearTokens`
    // instead.
    if (!key.startsWith('keychain:')) browserStorage.removeItem(key);
  }
  storage.clearTokens();
  // Clearing `persist` also removes MIGRATION_DONE, which the call at the top has set. With it
  // still there, `migrateOnce` would return at once and nothing would be moved.
  for (const store of [storage.general, storage.persist, storage.storePersist]) store.clearAll();
});

test('after an update, people are still signed in and keep their settings', async () => {
  leave({
    '@token': 'session',
    notification_token: 'push',
    '@lang': 'ar',
    '@slug': 'acme',
    '@client_env': 'oci',
    langPreference: '{"language":"ar","preference":true}',
    biometricEnabled: 'true',
    '@expense_enabled': 'false',
    punch_block_end_at: '1700000000000',
    '@isFirstKelvoAiSession': 'true',
    quickActions: '{"state":{"quickActions":["LoanRequest"]},"version":0}',
    '@userName': 'sara',
    'another library': 'its own',
  });
  await initializeMigratedStorage();

  const { accessToken, fcmToken, locale, slug, clientEnv, langPreference } = storage;
  expect({ accessToken, fcmToken, locale, slug, clientEnv, langPreference }).toEqual({
    accessToken: 'session',
    fcmToken: 'push',
    locale: 'ar',
    slug: 'acme',
    clientEnv: 'oci',
    langPreference: { language: 'ar', preference: true },
  });
  expect(storage.isBiometricEnabled).toBe(true);
  expect(storage.general.getBoolean('is_expense_enabled')).toBe(false);
  expect(storage.general.getNumber('punch_block_end_at')).toBe(1_700_000_000_000);
  expect(storage.persist.getBoolean('has_opened_kelvo_ai')).toBe(true);
  expect(storage.storePersist.getString('quickActions')).toContain('LoanRequest');
  // `getIsAppOwnedKey` filters this key out, so it is neither moved nor deleted.
  expect(browserStorage.getItem('another library')).toBe('its own');
  for (const key of ['@token', '@lang', 'quickActions', '@userName']) {
    expect(browserStorage.getItem(key)).toBeNull();
  }
});

test.each([
  [
    'only the exact text "true" becomes true',
    { biometricEnabled: 'TRUE' },
    'is_biometric_enabled',
    false,
  ],
  ["a time that isn't a number is dropped", { punch_block_end_at: 'soon' }, 'punch_block_end_at'],
  ['the old flag for the second region becomes "oci"', { '@zqt': 'true' }, 'client_env', 'oci'],
  [
    'a stored region takes precedence over the old flag',
    { '@zqt': 'true', '@client_env': 'aws' },
    'client_env',
    'aws',
  ],
])('%s', async (_, old, key, value?: unknown) => {
  leave(old);
  await initializeMigratedStorage();
  const { general, persist } = storage;
  // The getters are tried in turn, as the rows differ in type and store. `??` lets a stored
  // `false` through, so 'TRUE' gives false, while 'soon' gives undefined because nothing was
  // stored.
  expect(general.getBoolean(key) ?? general.getNumber(key) ?? persist.getString(key)).toBe(value);
  for (const left of Object.keys(old)) expect(browserStorage.getItem(left)).toBeNull();
});

test("a failed migration continues at the next start, and doesn't run again after a success", async () => {
  leave({ '@token': 'session', '@lang': 'ar' });
  // The deletion comes last, so the values have already been moved when it fails, but
  // MIGRATION_DONE isn't set.
  vi.spyOn(legacyStore, 'removeMany').mockRejectedValueOnce(new Error('disk full'));
  await initializeMigratedStorage();
  expect(storage.accessToken).toBe('session');

  storage.locale = 'en';
  leave({ '@slug': 'acme' });
  await initializeMigratedStorage();
  expect([storage.locale, storage.slug]).toEqual(['en', 'acme']);
  expect(browserStorage.getItem('@token')).toBeNull();

  leave({ '@token': 'later' });
  storage.clearTokens();
  await initializeMigratedStorage();
  // After a success this returns early as well, so the later token is neither adopted nor deleted.
  await removeLegacyUserData();
  expect(storage.accessToken).toBeUndefined();
  expect(browserStorage.getItem('@token')).toBe('later');
});

test('people who sign out before the migration has succeeded stay signed out', async () => {
  leave({ '@token': 'session', biometricEnabled: 'true', '@lang': 'ar' });
  // Reading fails before anything is moved or deleted, so the old token is still there at
  // sign-out. Only the user's keys are then removed, which is why the language still arrives in
  // the next run.
  vi.spyOn(legacyStore, 'getMany').mockRejectedValueOnce(new Error('busy'));
  await initializeMigratedStorage();
  await removeLegacyUserData();
  await initializeMigratedStorage();
  expect([storage.accessToken, storage.isBiometricEnabled, storage.locale]).toEqual([
    undefined,
    false,
    'ar',
  ]);
});

import { useCompanyStore } from '@/core/company/useCompanyStore';
import { syncLayoutDirection } from '@/core/language/changeLang';
import { followOtherTabs } from '@/core/session/followOtherTabs';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { startStorePersistence } from '@/data/startStorePersistence';
import { getAppLocale, initI18n } from '@/i18n/i18n';
import { shareRun } from '@/utils/shareRun';

/** Await this before showing a text during the start, or the text's key would appear instead. */
export const dedupedInitTranslations = shareRun(async () => {
  const storage = await dedupedInitializeMigratedStorage();
  await initI18n(storage.locale);
  const isMigrated = storage.persist.getBoolean(PersistStorageKeysEnum.MIGRATION_DONE);
  if (isMigrated && storage.locale !== getAppLocale()) storage.locale = getAppLocale();
});

/** Restores what is stored on the device. Needs no connection. */
export const dedupedRunAppBootstrap = shareRun(async () => {
  await dedupedInitTranslations();
  await syncLayoutDirection();
  useCompanyStore.getState().restoreSlug();
  await startStorePersistence();
  followOtherTabs();
});

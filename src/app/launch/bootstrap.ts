import { useCompanyStore } from '@/core/company/useCompanyStore';
import { syncLayoutDirection } from '@/core/language/changeLang';
import { followOtherTabs } from '@/core/session/followOtherTabs';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { startStorePersistence } from '@/data/startStorePersistence';
import { getAppLocale, initI18n } from '@/i18n/i18n';
import { shareRun } from '@/utils/shareRun';

/** Whatever says something before the bootstrap is done waits for this, else it would show keys. */
export const dedupedInitTranslations = shareRun(async () => {
  const storage = await dedupedInitializeMigratedStorage();
  await initI18n(storage.locale);
  const isMigrated = storage.persist.getBoolean(PersistStorageKeysEnum.MIGRATION_DONE);
  if (isMigrated && storage.locale !== getAppLocale()) storage.locale = getAppLocale();
});

/** Brings back what the device keeps; needs no service. */
export const dedupedRunAppBootstrap = shareRun(async () => {
  await dedupedInitTranslations();
  await syncLayoutDirection();
  useCompanyStore.getState().restoreSlug();
  await startStorePersistence();
  followOtherTabs();
});

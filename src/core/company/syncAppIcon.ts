/*
 * Compares the active launcher icon with that of the slug's brand and changes it only when they
 * differ. An unreadable icon counts as null, which skips the change.
 */
import { launcherIcon } from '@/platform/launcherIcon';
import { jLogger } from '../logging/jLogger';
import { getBrandForSlug } from './tenantBrands';

async function getActiveIcon(): Promise<string | null> {
  try {
    return await launcherIcon.getActive();
  } catch (failure) {
    jLogger.debugError(failure, 'Error on getting active app icon');
    return null;
  }
}

/** Changes the launcher icon to that of the company's brand. Never rejects. */
export async function syncAppIcon(slug: string | undefined): Promise<void> {
  if (!slug) return;
  try {
    const active = await getActiveIcon();
    // The result also depends on the stored region: "my" gives the Vusk icon in "oci" and the
    // default one elsewhere.
    const { appIcon } = getBrandForSlug(slug);
    if (active !== null && active !== appIcon) await launcherIcon.change(appIcon);
  } catch (failure) {
    jLogger.error(new Error('Error on syncing app icon', { cause: failure }));
  }
}

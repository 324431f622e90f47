import { launcherIcon } from '@/platform/launcherIcon';
import { jLogger } from '../logging/jLogger';
import { getBrandForSlug } from './tenantBrands';

/** Gives the client the launcher icon of the company's brand; never fails. */
export async function syncAppIcon(slug: string | undefined): Promise<void> {
  if (!slug) return;
  try {
    const active = await launcherIcon.getActive();
    const { appIcon } = getBrandForSlug(slug);
    if (active !== null && active !== appIcon) await launcherIcon.change(appIcon);
  } catch (failure) {
    jLogger.error(failure, 'Error on syncing app icon');
  }
}

import { launcherIcon } from '@/platform/launcherIcon';
import { getBrandForSlug } from './tenantBrands';

/** Gives the client the launcher icon of the company's brand. */
export async function syncAppIcon(slug: string | undefined): Promise<void> {
  if (!slug) return;
  const active = await launcherIcon.getActive();
  const { appIcon } = getBrandForSlug(slug);
  if (active !== null && active !== appIcon) await launcherIcon.change(appIcon);
}

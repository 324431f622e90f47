import { BuildConfig } from '@/core/config/BuildConfig';
import { getIsOci } from '@/core/config/regions';
import { encodeQuery } from '@/core/http/encodeQuery';
import { getStorage } from '@/core/storage/getStorage';
import { links } from '@/platform/links';
import { describeDevice } from '../../device/describeDevice';

/**
 * Opens the company's own sign-on page outside the client; it comes back through a link. The company
 * is the validated one, whatever the screen was opened with: its region answers here.
 */
export async function openSingleSignOn(): Promise<void> {
  const query = encodeQuery({
    type: 'android',
    slug: getStorage().slug ?? '',
    employee_device: JSON.stringify(await describeDevice()),
  });
  const base = getIsOci() ? BuildConfig.ZQT_SSO_BASE_URL : BuildConfig.SSO_BASE_URL;
  if (!(await links.open(`${base}/saml/init?${query}`))) throw new Error('No browser opened');
}

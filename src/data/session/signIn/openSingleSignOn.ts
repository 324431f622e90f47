import { BuildConfig } from '@/core/config/BuildConfig';
import { getIsOci } from '@/core/config/regions';
import { encodeQuery } from '@/core/http/encodeQuery';
import { getStorage } from '@/core/storage/getStorage';
import { links } from '@/platform/links';
import { describeDevice } from '../../device/describeDevice';

/**
 * Opens the company's single sign-on page in the browser, which returns to the client through a
 * link. The page belongs to the company that was validated last, whatever the screen was opened
 * with, because requests go to the region of that company.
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

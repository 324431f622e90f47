import { BuildConfig } from '@/core/config/BuildConfig';
import { getIsOci } from '@/core/config/regions';
import { encodeQuery } from '@/core/http/encodeQuery';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum as Keys } from '@/core/storage/storageKeys';
import { links } from '@/platform/links';
import { describeDevice } from '../../device/describeDevice';

/** In milliseconds: how long after it was opened the page may return. */
const SIGN_ON_TIME = 15 * 60_000;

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
  // Stored on the device, because the client may be closed while the browser is open.
  getStorage().persist.set(Keys.SINGLE_SIGN_ON_BEGUN_AT, Date.now());
  if (!(await links.open(`${base}/saml/init?${query}`))) throw new Error('No browser opened');
}

/**
 * Whether single sign-on was begun on this device a short time ago. Counts for one returning link,
 * because anybody can make a link that signs in to their own account.
 */
export function takeSignOnReturn(): boolean {
  const { persist } = getStorage();
  const age = Date.now() - (persist.getNumber(Keys.SINGLE_SIGN_ON_BEGUN_AT) ?? 0);
  persist.remove(Keys.SINGLE_SIGN_ON_BEGUN_AT);
  return age >= 0 && age < SIGN_ON_TIME;
}

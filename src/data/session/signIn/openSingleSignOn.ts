import { BuildConfig } from '@/core/config/BuildConfig';
import { getIsOci } from '@/core/config/regions';
import { getDeviceInfo } from '@/core/device/deviceIdentity';
import { encodeQuery } from '@/core/http/encodeQuery';
import { getStorage } from '@/core/storage/getStorage';
import { device } from '@/platform/device';
import { links } from '@/platform/links';

/**
 * Opens the company's own sign-on page outside the client; it comes back through a link. The company
 * is the validated one, whatever the screen was opened with: its region answers here.
 */
export async function openSingleSignOn(): Promise<void> {
  const { deviceId, deviceName } = await getDeviceInfo();
  const query = encodeQuery({
    type: 'android',
    slug: getStorage().slug ?? '',
    employee_device: JSON.stringify({
      device_identifier: deviceId,
      os_version: device.getFacts().systemVersion,
      platform: 'android',
      device_type: deviceName,
    }),
  });
  const base = getIsOci() ? BuildConfig.ZQT_SSO_BASE_URL : BuildConfig.SSO_BASE_URL;
  if (!(await links.open(`${base}/saml/init?${query}`))) throw new Error('No browser opened');
}

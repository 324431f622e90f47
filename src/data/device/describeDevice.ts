import { getDeviceInfo } from '@/core/device/deviceIdentity';
import { device } from '@/platform/device';

/** This device, under the names by which the service binds it to a person. */
export async function describeDevice(platform: 'android' | 'huawei' = 'android') {
  const { deviceId, deviceName } = await getDeviceInfo();
  return {
    device_identifier: deviceId,
    os_version: device.getFacts().systemVersion,
    platform,
    device_type: deviceName,
  };
}

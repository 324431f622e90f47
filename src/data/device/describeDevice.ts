import { getDeviceInfo } from '@/core/device/deviceIdentity';
import { device } from '@/platform/device';

/** This device, in the fields with which the service links it to an employee. */
export async function describeDevice(platform: 'android' | 'huawei' = 'android') {
  const { deviceId, deviceName } = await getDeviceInfo();
  return {
    device_identifier: deviceId,
    os_version: device.getFacts().systemVersion,
    platform,
    device_type: deviceName,
  };
}

import { device } from '@/platform/device';

type DeviceInfo = { deviceId: string; deviceName: string };

let known: DeviceInfo | undefined;

/** The id and name with which the service binds an employee to this device. */
export async function getDeviceInfo(): Promise<DeviceInfo> {
  if (!known) {
    const { uniqueId, name } = device.getFacts();
    known = { deviceId: uniqueId, deviceName: name };
  }
  return known;
}

export const getDeviceId = async () => (await getDeviceInfo()).deviceId;

/** Sent with punches. The service doesn't compare it with the device id. */
export const getSerialNumber = async () => device.getFacts().serialNumber;

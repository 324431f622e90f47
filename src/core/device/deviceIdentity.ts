import { device } from '@/platform/device';

type DeviceInfo = { deviceId: string; deviceName: string };

let known: DeviceInfo | undefined;

/** The name under which the service binds the person to this device; the same for the whole run. */
export async function getDeviceInfo(): Promise<DeviceInfo> {
  if (!known) {
    const { uniqueId, name } = device.getFacts();
    known = { deviceId: uniqueId, deviceName: name };
  }
  return known;
}

export const getDeviceId = async () => (await getDeviceInfo()).deviceId;

/** Sent with punches; the service does not compare it with the other one. */
export const getSerialNumber = async () => device.getFacts().serialNumber;

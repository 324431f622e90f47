/*
 * Combines the caller's employee, position and location with facts about the device into the body
 * of a punch. The timestamp is taken after the serial number has arrived, so it is the moment at
 * which the body is built, not that of the call.
 */
import { getSerialNumber } from '@/core/device/deviceIdentity';
import type { SessionEmployee } from '@/data/session/SessionEmployee';
import { device } from '@/platform/device';
import type { GeofencingLogBody } from './GeofencingLogBody';
import { getPunchPlatform } from './getPunchPlatform';

type Punch = Pick<GeofencingLogBody, 'location_id' | 'timezone' | 'log_type'> & {
  employee: SessionEmployee;
  position: { latitude: number; longitude: number };
};

/** Builds the request body of a punch that is made now, on this device. */
export async function createGeofencingLog(made: Punch): Promise<GeofencingLogBody> {
  const { employee, position, location_id, timezone, log_type } = made;
  const { brand, name, systemVersion } = device.getFacts();
  // Fills both `device_identifier` and `serial_number`, so the two are equal in each body.
  const serialNumber = await getSerialNumber();
  // An employee without a code is sent with an empty string, and one without an organisation with
  // 0.
  return {
    device_brand: brand,
    device_identifier: serialNumber,
    device_version: name,
    employee_identifier: employee.code ?? '',
    identifier: employee.organization?.id ?? 0,
    latitude: String(position.latitude),
    location_id,
    longitude: String(position.longitude),
    operating_system: 'android',
    os_version: systemVersion,
    platform: getPunchPlatform(),
    serial_number: serialNumber,
    timestamp: Date.now(),
    // Members that are undefined are left out of the request.
    timezone,
    log_type,
  };
}

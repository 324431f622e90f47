import { getDeviceInfo } from '@/core/device/deviceIdentity';
import { apiPost } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import { device } from '@/platform/device';
import { getPunchPlatform } from '../punch/getPunchPlatform';

async function requestDeviceLink(employeeId: number) {
  const { deviceId, deviceName } = await getDeviceInfo();
  return apiPost(`/attendance/employees/${employeeId}/device_registration_requests`, {
    device_registration_request: {
      device_identifier: deviceId,
      os_version: device.getFacts().systemVersion,
      platform: getPunchPlatform(),
      device_type: deviceName,
    },
  });
}

/** Asks the company's administrator to link this device to the employee instead of the former one. */
export const useDeviceRegistrationRequest = (employeeId: number, reactions: WriteReactions) =>
  useWrite<void>(
    {
      name: ['link-device'],
      send: () => requestDeviceLink(employeeId),
      // Every day's rules name the device that may punch.
      changes: [QueryKeys.location.punchRestriction()],
    },
    reactions,
  );

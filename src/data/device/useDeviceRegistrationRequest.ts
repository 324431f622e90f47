import { useMutation, useQueryClient } from '@tanstack/react-query';
import { getDeviceInfo } from '@/core/device/deviceIdentity';
import { apiPost } from '@/core/http/handleApi';
import { jLogger } from '@/core/logging/jLogger';
import { QueryKeys } from '@/core/query/QueryKeys';
import { device } from '@/platform/device';
import { getPunchPlatform } from '../punch/getPunchPlatform';

type Answer = { success?: boolean; message?: string };

async function requestDeviceLink(employeeId: number): Promise<Answer> {
  const { deviceId, deviceName } = await getDeviceInfo();
  return apiPost<Answer>(`/attendance/employees/${employeeId}/device_registration_requests`, {
    device_registration_request: {
      device_identifier: deviceId,
      os_version: device.getFacts().systemVersion,
      platform: getPunchPlatform(),
      device_type: deviceName,
    },
  });
}

/** Asks the company's administrator to link this device to the employee instead of the former one. */
export function useDeviceRegistrationRequest(employeeId: number) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: () => requestDeviceLink(employeeId),
    onSuccess: ({ success }) => {
      // Every day's rules name the device that may punch.
      if (success)
        void queryClient.invalidateQueries({ queryKey: QueryKeys.location.punchRestriction() });
    },
    onError: (failure) => jLogger.error(failure, 'Error in device registration request'),
  });
}

import { handleApi } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import { getPunchPlatform } from '../punch/getPunchPlatform';
import { describeDevice } from './describeDevice';

const requestDeviceLink = async (employeeId: number) =>
  handleApi({
    url: `/attendance/employees/${employeeId}/device_registration_requests`,
    method: 'POST',
    data: { device_registration_request: await describeDevice(getPunchPlatform()) },
    needsSuccess: true,
  });

/** Asks the company's administrator to link this device to the employee instead of the former one. */
export const useDeviceRegistrationRequest = (employeeId: number, reactions: WriteReactions) =>
  useWrite<void>(
    {
      name: ['link-device'],
      send: () => requestDeviceLink(employeeId),
      // The punch rules of every day say whether this device may punch.
      changes: [QueryKeys.location.punchRestriction()],
    },
    reactions,
  );

import { getPerson } from '../../people.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';

type Device = { device_type: string; platform: string; os_version: string };

export type DeviceRegistrationFacts = Device & { device_identifier: string };

const FORMER = [
  { device_type: 'Galaxy A52', platform: 'android', os_version: '13', status: 'active' },
  { device_type: 'P30', platform: 'huawei', os_version: '10', status: 'replaced' },
];

/** Somebody whose device is blocked asks to be let in with it. */
export const deviceRegistration = defineKind<DeviceRegistrationFacts>({
  type: 'DeviceRegistrationRequest',
  name: words('Device link', 'ربط جهاز'),
  isOffered: () => false,
  details: (_, { createdAt }) => ({
    employee_devices: FORMER.map((device, index) => ({
      ...device,
      id: index + 1,
      status_i18n:
        device.status === 'active' ? words('Active', 'نشط') : words('Replaced', 'مستبدل'),
      bounded_at: `${Number(createdAt.slice(0, 4)) - 1 - index}-0${index + 4}-11`,
    })),
    device_identifier_history: null,
  }),
  onApproved: (world, { personId }) => {
    getPerson(world, personId).account.deviceBlock = null;
  },
});

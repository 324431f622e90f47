import type { RequestPerson } from '@/data/requests/RequestDetails';

type Text = string | null;

type Device = { device_type?: Text; platform?: Text; os_version?: Text };

/** A device that the employee has used so far. */
export type BoundDevice = Device & {
  id?: number;
  bounded_at?: Text;
  /** "active", "replaced" or another word of the service. */
  status?: Text;
  status_i18n?: Text;
};

/** What a device registration has in addition to the fields of every request. */
export type DeviceFacts = Device & {
  device_identifier: Text;
  employee_devices: BoundDevice[] | null;
  /** Null unless the device already belongs to another account. */
  device_identifier_history: { employee?: RequestPerson & { last_active_time?: Text } } | null;
};

/** "Galaxy S24 (android 15)". */
export function getDeviceName({ device_type, platform, os_version }: Device): string {
  const system = [platform, os_version].filter(Boolean).join(' ');
  return [device_type, system && `(${system})`].filter(Boolean).join(' ');
}

/** A punch, or the start or end of a break, in the format that the service expects. */
export type GeofencingLogBody = {
  device_brand: string;
  device_identifier: string;
  device_version: string;
  /** The employee's code. */
  employee_identifier: string;
  /** The organisation's id. */
  identifier: number;
  latitude: string;
  /** Id of the permitted location, or 0 when the punch is made at none. */
  location_id: number | string;
  longitude: string;
  operating_system: 'android';
  os_version: string;
  platform: 'android' | 'huawei';
  serial_number: string;
  timestamp: number;
  /** Offset from UTC in seconds; left out without a location. */
  timezone?: number;
  /** Left out for punches. */
  log_type?: 'break_start' | 'break_end';
};

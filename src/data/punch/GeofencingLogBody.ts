/** One punch, or the start or end of a break, as the service takes it. */
export type GeofencingLogBody = {
  device_brand: string;
  device_identifier: string;
  device_version: string;
  /** The employee's code. */
  employee_identifier: string;
  /** The organisation's id. */
  identifier: number;
  latitude: string;
  /** The permitted place; 0 when the punch is made at none. */
  location_id: number | string;
  longitude: string;
  operating_system: 'android';
  os_version: string;
  platform: 'android' | 'huawei';
  serial_number: string;
  timestamp: number;
  /** Seconds from UTC; left out without a place. */
  timezone?: number;
  /** Left out for punches. */
  log_type?: 'break_start' | 'break_end';
};

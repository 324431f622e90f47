import type { BlockType } from '@/core/device/useDeviceBindingStore';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { PunchLocation } from './PunchLocation';

export const RestrictionConfigEnum = {
  /** Punching is permitted anywhere; the position isn't checked. */
  NO_RESTRICTION: 'no_restriction',
  ANY_LOCATION: 'any_location',
  SHIFT_LOCATION: 'shift_location',
  /** Punching with this client isn't permitted at all. */
  NOT_ALLOWED: 'not_allowed',
} as const;

export const RestrictionSourceType = { CUSTOM: 'custom', SYSTEM: 'system' } as const;

/** The punch that the service expects next. */
export const PunchWindow = { IN_PUNCH: 'in_punch', OUT_PUNCH: 'out_punch' } as const;

type ValueOf<Table> = Table[keyof Table];

export type PunchRestrictionConfig = {
  key: ValueOf<typeof RestrictionConfigEnum>;
  /** Punching in and punching out have locations of their own. */
  enable_punch_in_out_config?: boolean;
  source_type?: ValueOf<typeof RestrictionSourceType>;
  punch_in_locations?: PunchLocation[];
  punch_out_locations?: PunchLocation[];
};

/** Whether, where and when a person may punch on one day. */
export type PunchRestriction = {
  punch_restriction_config?: PunchRestrictionConfig;
  current_punch_window?: ValueOf<typeof PunchWindow>;
  locations: PunchLocation[];
  punch_in_locations?: PunchLocation[];
  punch_out_locations?: PunchLocation[];
  /** The first record is that of the requested day. */
  shift_records: AttendanceDayRecord[];
  blocked_by_device_binding_policy: boolean;
  block_type?: BlockType;
};

import { getDeviceId } from '@/core/device/deviceIdentity';
import { apiGet } from '@/core/http/handleApi';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { withoutNulls } from '@/utils/collections';
import { isRecord } from '@/utils/isRecord';
import type { PunchRestriction } from './PunchRestriction';

const ADDRESS = '/attendance/configurations/punch_restriction_policies/employee_punch_restriction';

type Answer = {
  data: Pick<
    PunchRestriction,
    'punch_restriction_config' | 'current_punch_window' | 'locations' | 'block_type'
  > & {
    attendance_records?: AttendanceDayRecord[] | null;
    blocked_by_device_binding_policy?: boolean | null;
  };
};

/**
 * Removes addresses that aren't strings: they would crash the home screen, while a location without
 * an address is shown.
 */
function withoutOddAddresses<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(withoutOddAddresses) as Value;
  if (!isRecord(value)) return value;
  const members = Object.entries(value).filter(
    ([name, member]) => !name.startsWith('address_') || typeof member === 'string',
  );
  return Object.fromEntries(
    members.map(([name, member]) => [name, withoutOddAddresses(member)]),
  ) as Value;
}

/** `date` is "DD-MM-YYYY". Screens show a failure in place of the punch button. */
export async function fetchPunchRestriction(date: string): Promise<PunchRestriction> {
  const device_identifier = await getDeviceId();
  const question = { date, template: 'public', device_identifier };
  const answer = await apiGet<Answer>(ADDRESS, question, undefined, { isUnasked: true });
  // A `timezone` of null means UTC and becomes 0. If it were removed, the location would get the
  // default time zone.
  const { data } = withoutOddAddresses(withoutNulls(answer, { timezone: 0 }));
  const config = data.punch_restriction_config;
  return {
    punch_restriction_config: config,
    current_punch_window: data.current_punch_window,
    locations: data.locations ?? [],
    punch_in_locations: config?.punch_in_locations,
    punch_out_locations: config?.punch_out_locations,
    shift_records: data.attendance_records ?? [],
    blocked_by_device_binding_policy: Boolean(data.blocked_by_device_binding_policy),
    block_type: data.block_type,
  };
}

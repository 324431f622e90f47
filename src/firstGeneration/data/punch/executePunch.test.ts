/*
 * Runs `executePunch` with a fake `fetch`, fixed location answers and a silent alert, and checks
 * what is sent, shown and stored. The fake collects the bodies of punch requests in `punches` and
 * answers with the current `status`. `restrict` puts the restriction for a test into the query
 * cache. Data, storage and cache are shared by the tests, so the setup before each one restores
 * the status, the user and the block.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query/queryClient';
import { getStorage } from '@/core/storage/getStorage';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { GeneralStorageKeysEnum } from '@/core/storage/storageKeys';
import type { PunchRestriction } from '@/data/punch/PunchRestriction';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { getUser } from '@/data/session/getUser';
import { store } from '@/data/store';
import { alerts } from '@/platform/alerts';
import { location } from '@/platform/location';
import { executePunch } from './executePunch';

const OFFICE = { id: 4, latitude: 24, longitude: 46, radius: 100, timezone: 10_800 };
const EMPLOYEE = { id: 7, code: 'E7', organization: { id: 3 } };

/**
 * The address is an object here, where a string is expected.
 */
const ODD = { ...OFFICE, address_i18n: { en: 'Gate 2' } };
/**
 * The odd place occurs twice, in the list and nested in a shift, because both have to be cleaned.
 */
const RESTRICTION = {
  locations: [{ ...OFFICE, address_i18n: 'Gate 1' }, ODD],
  attendance_records: [{ employee_shifts: [{ id: 1, location: ODD }] }],
};

let status = 200;
const punches: Record<string, unknown>[] = [];
// The status applies to every answer, not just to that of the punch.
vi.stubGlobal('fetch', async (address: string, { body }: RequestInit) => {
  if (address.includes('geofencing_logs')) punches.push(JSON.parse(String(body)));
  const getAnswer = () => {
    if (address.includes('/sessions/employee')) return { data: { employee: EMPLOYEE } };
    if (address.includes('employee_punch_restriction')) return { data: RESTRICTION };
    return { error: 'Your shift was cancelled' };
  };
  return new Response(JSON.stringify(getAnswer()), { status });
});
const said = vi.spyOn(alerts, 'alert').mockImplementation(() => {});
vi.spyOn(location, 'getPermission').mockResolvedValue('granted');
/**
 * The same coordinates as the office, so the distance to it is zero.
 */
const POSITION = { latitude: 24, longitude: 46, accuracy: 5, isMocked: false, timestamp: 0 };
const findPosition = vi.spyOn(location, 'getPosition').mockResolvedValue(POSITION);

/**
 * Returns the stored end of the block, or undefined if there is none.
 */
const isBlocked = () => getStorage().general.getNumber(GeneralStorageKeysEnum.PUNCH_BLOCK_END_AT);

function restrict(key: string) {
  queryClient.setQueryData<PunchRestriction>(getPunchRestrictionQueryOptions().queryKey, {
    punch_restriction_config: { key } as PunchRestriction['punch_restriction_config'],
    locations: [OFFICE],
    shift_records: [],
    blocked_by_device_binding_policy: false,
  });
}

beforeEach(async () => {
  // Has to come before `getUser`, whose request goes through the fake `fetch` too and would
  // otherwise get the status of an earlier test.
  status = 200;
  await dedupedInitializeMigratedStorage();
  await store.dispatch(getUser({}));
  getStorage().general.remove(GeneralStorageKeysEnum.PUNCH_BLOCK_END_AT);
  // Empties the array in place, since the fake `fetch` keeps pushing to this same one.
  punches.length = 0;
});

test('without a location restriction, no place is sent and no block follows', async () => {
  restrict('no_restriction');
  expect(await executePunch()).toMatchObject({ success: true });
  // Without a place, the id is the string "0", whereas a known place is sent with its numeric id.
  expect(punches).toEqual([expect.objectContaining({ location_id: '0' })]);
  expect(punches[0]).not.toHaveProperty('timezone');
  expect(isBlocked()).toBeUndefined();
});

test('two presses at the same time send one punch', async () => {
  restrict('any_location');
  // Both calls start before either is awaited. Each reports success, though only one request goes
  // out.
  const results = await Promise.all([executePunch(), executePunch()]);
  expect(results).toMatchObject([{ success: true }, { success: true }]);
  expect(punches).toEqual([expect.objectContaining({ location_id: 4, timezone: 10_800 })]);
  expect(isBlocked()).toBeGreaterThan(Date.now());
});

test('no punch is sent if the phone was suspended during the search for a position', async () => {
  restrict('any_location');
  // Only `Date` is faked, so real timers and promises go on working.
  vi.useFakeTimers({ toFake: ['Date'] });
  findPosition.mockImplementationOnce(async () => {
    // Moves the clock 90 minutes ahead while the position is being found, as if the phone had
    // slept.
    vi.setSystemTime(Date.now() + 90 * 60_000);
    return POSITION;
  });
  expect(await executePunch()).toMatchObject({ success: false, error: expect.any(String) });
  vi.useRealTimers();
  expect(punches).toEqual([]);
});

test('a rejected punch shows one message and doesn’t block the next try', async () => {
  restrict('any_location');
  status = 400;
  // The returned error carries prefixes that say where it failed, while the alert shows just the
  // service's own sentence.
  expect(await executePunch()).toMatchObject({
    success: false,
    error: 'Error sending geolocation: Geofence punch failed: Your shift was cancelled',
  });
  expect(said).toHaveBeenCalledExactlyOnceWith(expect.anything(), 'Your shift was cancelled');
  expect(isBlocked()).toBeUndefined();
});

test('an address that isn’t a string is dropped from the place', async () => {
  // A `staleTime` of 0 forces a request, even though earlier tests have left a restriction in the
  // cache.
  const day = await queryClient.fetchQuery({ ...getPunchRestrictionQueryOptions(), staleTime: 0 });
  expect(day.locations).toEqual([{ ...OFFICE, address_i18n: 'Gate 1' }, OFFICE]);
  expect(day.shift_records[0]?.employee_shifts?.[0]?.location).toEqual(OFFICE);
});

/*
 * Tests the location services against a mocked platform, with the real store and the real
 * `offerSettings` in between. `permit` sets what the platform says about the permission, and each
 * test then observes position requests, alerts or the stored state. The store and the alerts are
 * shared by the whole module, so they are reset around each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { forgetPerson } from '@/core/session/forgetPerson';
import { alerts } from '@/platform/alerts';
import { location } from '@/platform/location';
import type { LocationPermission } from '@/platform/location/contract';
import { LocationFailure } from '@/platform/location/LocationFailure';
import { checkPermission, createLocationWatch, getCurrentPosition } from './locationServices';
import { useLocationStore } from './useLocationStore';

/**
 * The invalid timestamp makes `keepPosition` use the current time instead.
 */
const FOUND = { latitude: 24, longitude: 46, accuracy: 5, isMocked: false, timestamp: Number.NaN };
const alert = vi.spyOn(alerts, 'alert');

/**
 * `answer` is what the prompt yields, by default the unchanged permission. The returned spy shows
 * whether a prompt was requested.
 */
function permit(permission: LocationPermission, answer = permission) {
  vi.spyOn(location, 'getPermission').mockResolvedValue(permission);
  return vi.spyOn(location, 'requestPermission').mockResolvedValue(answer);
}

// `true` replaces the state instead of merging into it.
beforeEach(() => useLocationStore.setState(useLocationStore.getInitialState(), true));
afterEach(() => {
  alert.mockReset();
  alerts.clear();
});

// Only a timeout leads to a second, rough request. Any other failure is thrown at once, and its
// message stays in the store.
test.each([
  [LocationFailure.TIMED_OUT, 2, true, null],
  [LocationFailure.UNAVAILABLE, 1, false, 'No signal'],
])('error code %i leads to %i position request(s)', async (code, attempts, isFound, error) => {
  permit('granted');
  const failure = new LocationFailure('No signal', code);
  // The spy is shared by both rows, so the reset keeps the calls of the first out of the second's
  // count.
  const getPosition = vi
    .spyOn(location, 'getPosition')
    .mockReset()
    .mockRejectedValueOnce(failure)
    .mockResolvedValue(FOUND);
  const position = await getCurrentPosition().catch(() => undefined);
  expect(getPosition).toHaveBeenCalledTimes(attempts);
  // The position of the mock has no timestamp.
  expect(Date.parse(position?.timestamp ?? '') > 0).toBe(isFound);
  expect(useLocationStore.getState().positionData).toMatchObject({ isLoading: false, error });
});

test('a check without a press shows neither a permission prompt nor an alert', async () => {
  const request = permit('denied');
  expect(await checkPermission()).toBe(false);
  expect(request).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});

test('a check waits until the alert is closed or the person signs out', async () => {
  permit('blocked');
  const both = Promise.all([checkPermission(), checkPermission({ promptIfDenied: true })]);
  await vi.waitFor(() => expect(alert).toHaveBeenCalledOnce());
  // Presses the second button of the first alert, "cancel". That single press has to settle both
  // checks.
  alert.mock.calls[0]?.[2]?.[1]?.onPress?.();
  expect(await both).toEqual([false, false]);

  // The press removed the earlier wait, so this check opens a second alert instead of joining the
  // first.
  const waiting = checkPermission();
  await vi.waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
  await forgetPerson();
  expect(await waiting).toBe(false);
});

test('a watch starts only once, and not if stopped during the permission check', async () => {
  permit('granted');
  const end = vi.fn();
  const start = vi.spyOn(location, 'watchPosition').mockReturnValue(end);
  const watch = createLocationWatch();
  // The first call marks the watch as taken before it awaits the permission, so the second returns
  // false immediately.
  const starts = [watch.startWatching(), watch.startWatching()];
  expect(await Promise.all(starts)).toEqual([true, false]);
  watch.stopWatching();
  expect(end).toHaveBeenCalledOnce();

  // Stopping clears the mark while the check is pending, so the platform's watch isn't started a
  // second time.
  const late = watch.startWatching();
  watch.stopWatching();
  expect(await late).toBe(false);
  expect(start).toHaveBeenCalledOnce();
});

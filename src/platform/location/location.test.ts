import { beforeEach, expect, test, vi } from 'vitest';
import { location } from './index.ts';
import { LocationFailure } from './LocationFailure';

const kit = vi.hoisted(() => ({
  Accuracy: { High: 4, Balanced: 3 },
  getForegroundPermissionsAsync: vi.fn(),
  requestForegroundPermissionsAsync: vi.fn(),
  getCurrentPositionAsync: vi.fn(),
  watchPositionAsync: vi.fn(),
}));
vi.mock('expo-location', () => kit);

const refusal = new Error('Not authorized to use location services');

beforeEach(() => {
  kit.getCurrentPositionAsync.mockRejectedValue(refusal);
  kit.watchPositionAsync.mockRejectedValue(refusal);
});

test.each([
  [false, LocationFailure.NOT_PERMITTED],
  [true, LocationFailure.UNAVAILABLE],
])(
  'on a phone, the error code says whether the permission is missing (granted: %s)',
  async (granted, code) => {
    kit.getForegroundPermissionsAsync.mockResolvedValue({ granted });
    const expected = { code, message: refusal.message };

    await expect(location.getPosition()).rejects.toMatchObject(expected);
    const watched = await new Promise((resolve) => location.watchPosition(() => {}, resolve));
    expect(watched).toBeInstanceOf(LocationFailure);
    expect(watched).toMatchObject(expected);
  },
);

test('on a phone, a position that takes too long fails with a timeout', async () => {
  kit.getCurrentPositionAsync.mockReturnValue(new Promise(() => {}));
  await expect(location.getPosition({ timeout: 1 })).rejects.toMatchObject({
    code: LocationFailure.TIMED_OUT,
  });
});

const refused = { granted: false, canAskAgain: true, android: { accuracy: 'none' } };
const approximate = { granted: true, canAskAgain: true, android: { accuracy: 'coarse' } };

test.each([
  ['the precise one can be requested', refused, 'denied'],
  ['the precise one, refused too, needs the settings', approximate, 'blocked'],
])('approximate position allowed on a phone: %s', async (_, before, permission) => {
  kit.getForegroundPermissionsAsync.mockResolvedValue(before);
  kit.requestForegroundPermissionsAsync.mockResolvedValue(approximate);
  expect(await location.requestPermission()).toBe(permission);
});

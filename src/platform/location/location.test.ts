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
  'on a phone a failure tells whether the permission is the reason (%s)',
  async (granted, code) => {
    kit.getForegroundPermissionsAsync.mockResolvedValue({ granted });
    const expected = { code, message: refusal.message };

    await expect(location.getPosition()).rejects.toMatchObject(expected);
    const watched = await new Promise((resolve) => location.watchPosition(() => {}, resolve));
    expect(watched).toBeInstanceOf(LocationFailure);
    expect(watched).toMatchObject(expected);
  },
);

test('on a phone a late position fails as late', async () => {
  kit.getCurrentPositionAsync.mockReturnValue(new Promise(() => {}));
  await expect(location.getPosition({ timeout: 1 })).rejects.toMatchObject({
    code: LocationFailure.TIMED_OUT,
  });
});

const refused = { granted: false, canAskAgain: true, android: { accuracy: 'none' } };
const approximate = { granted: true, canAskAgain: true, android: { accuracy: 'coarse' } };

test.each([
  ['may still be asked for the precise position', refused, 'denied'],
  ['finds it in the settings only, once that was refused too', approximate, 'blocked'],
])('on a phone who allows the approximate position %s', async (_, before, permission) => {
  kit.getForegroundPermissionsAsync.mockResolvedValue(before);
  kit.requestForegroundPermissionsAsync.mockResolvedValue(approximate);
  expect(await location.requestPermission()).toBe(permission);
});

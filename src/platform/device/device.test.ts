/*
 * Checks that a phone without an Android identifier keeps the one made at its first start. The
 * store is a map outside the tested module, so it outlives the module's reloads.
 */
import { expect, test, vi } from 'vitest';

/**
 * Vitest moves `vi.mock` above the imports, so the map has to be hoisted along with it.
 */
const kept = vi.hoisted(() => new Map<string, string>());
vi.mock('../shared/deviceStore', () => ({
  deviceStore: {
    getString: (key: string) => kept.get(key),
    set: (key: string, value: string) => kept.set(key, value),
  },
}));
vi.mock('expo-application', () => ({
  getAndroidId: () => null,
  nativeApplicationVersion: '1.0.0',
}));
vi.mock('expo-crypto', () => ({
  getRandomBytes: (count: number) => crypto.getRandomValues(new Uint8Array(count)),
}));
vi.mock('expo-device', () => ({ brand: '', deviceName: '', osVersion: '' }));
vi.mock('expo-intent-launcher', () => ({ getApplicationIconAsync: async () => '' }));
vi.mock('expo-localization', () => ({}));

const start = async () => {
  // Drops the facts cached in the module; the second start must then read the identifier from
  // `kept`.
  vi.resetModules();
  return (await import('./index.ts')).device.getFacts().uniqueId;
};

test('a phone without an Android identifier gets one that stays the same at each start', async () => {
  const identifier = await start();
  // Eight random bytes with two hexadecimal digits each make 16 characters.
  expect(identifier).toMatch(/^[0-9a-f]{16}$/);
  expect(await start()).toBe(identifier);
});

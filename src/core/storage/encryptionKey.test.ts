/*
 * Tests when the encryption key is reused, replaced or left alone, with a fake keychain and app
 * state that both read the shared `phone` object. Replacing a key makes encrypted data unreadable,
 * so the cases check the stored secret as well as the calls of `onNewKey`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getOrCreateEncryptionKey } from './encryptionKey';

/**
 * Vitest moves `vi.mock` calls above the imports, so the object their factories use has to be
 * hoisted too.
 */
const phone = vi.hoisted(() => ({
  secret: null as string | null,
  isLocked: false,
  isWritable: true,
  state: 'active',
}));

vi.mock('@/platform/appState', () => ({
  appState: {
    // A getter, so that each read sees the state set by the current test.
    get current() {
      return phone.state;
    },
  },
}));
vi.mock('@/platform/keychain', () => ({
  keychain: {
    get: async () => {
      if (phone.isLocked) throw new Error('locked');
      return phone.secret;
    },
    set: async (_: string, secret: string) => {
      if (phone.isWritable) phone.secret = secret;
      return phone.isWritable;
    },
    remove: async () => {
      phone.secret = null;
    },
  },
}));

const KEY = 'k'.repeat(32);
const onNewKey = vi.fn();

beforeEach(() => {
  Object.assign(phone, { secret: KEY, isLocked: false, isWritable: true, state: 'active' });
  onNewKey.mockClear();
});

test('the stored key is used again', async () => {
  expect(await getOrCreateEncryptionKey(onNewKey)).toBe(KEY);
  expect(onNewKey).not.toHaveBeenCalled();
});

test.each([
  ['missing', { secret: null }],
  ['too short', { secret: 'k'.repeat(31) }],
  ['unreadable in the foreground', { isLocked: true }],
])('a key that is %s is replaced, and `onNewKey` is called', async (_, changes) => {
  Object.assign(phone, changes);
  const key = await getOrCreateEncryptionKey(onNewKey);
  expect(key).toMatch(/^[\w-]{32}$/);
  expect(phone.secret).toBe(key);
  expect(onNewKey).toHaveBeenCalledOnce();
});

test.each([
  ['locked in the background', { isLocked: true, state: 'background' }],
  ['not writable', { secret: null, isWritable: false }],
])('the stored key is kept when the keychain is %s', async (_, changes) => {
  Object.assign(phone, changes);
  const { secret } = phone;
  await expect(getOrCreateEncryptionKey(onNewKey)).rejects.toThrow();
  expect(phone.secret).toBe(secret);
  // `onNewKey` deletes the encrypted stores in the app, so it must not run when no new key was
  // saved.
  expect(onNewKey).not.toHaveBeenCalled();
});

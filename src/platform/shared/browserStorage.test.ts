/*
 * Checks the fallback to memory with a stubbed `localStorage` that holds an old value and refuses
 * each write.
 */
import { expect, test, vi } from 'vitest';

test('a value that does not fit into the storage is kept in memory, and its old value is removed', async () => {
  const kept = new Map([['token', 'old']]);
  const localStorage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: () => {
      throw new Error('QuotaExceededError');
    },
    removeItem: (key: string) => kept.delete(key),
  };
  vi.stubGlobal('window', { localStorage });
  // The storage is opened on import, so the stub must be in place and the module loaded afresh.
  vi.resetModules();
  const { browserStorage } = await import('./browserStorage.web');
  browserStorage.setItem('token', 'new');
  expect(browserStorage.getItem('token')).toBe('new');
  expect(kept.has('token')).toBe(false);
  browserStorage.removeItem('token');
  expect(browserStorage.getItem('token')).toBeNull();
  vi.unstubAllGlobals();
});

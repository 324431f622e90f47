import { expect, test, vi } from 'vitest';

test('what a full storage refuses lasts as long as the page, and no former value comes back', async () => {
  const kept = new Map([['token', 'old']]);
  const localStorage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: () => {
      throw new Error('QuotaExceededError');
    },
    removeItem: (key: string) => kept.delete(key),
  };
  vi.stubGlobal('window', { localStorage });
  vi.resetModules();
  const { browserStorage } = await import('./browserStorage.web');
  browserStorage.setItem('token', 'new');
  expect(browserStorage.getItem('token')).toBe('new');
  expect(kept.has('token')).toBe(false);
  browserStorage.removeItem('token');
  expect(browserStorage.getItem('token')).toBeNull();
  vi.unstubAllGlobals();
});

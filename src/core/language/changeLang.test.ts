/*
 * Counts the restarts after a language change, with the restart itself replaced by a spy and each
 * test beginning in English, left to right.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { initI18n } from '@/i18n/i18n';
import { direction } from '@/platform/direction';
import { changeLang, syncLayoutDirection } from './changeLang';

const restart = vi.spyOn(direction, 'restart').mockImplementation(() => undefined);
vi.useFakeTimers();

beforeEach(async () => {
  await initI18n('en');
  direction.setRTL(false);
  restart.mockClear();
});

// With [true, true], the turned layout restarts and returns before the delayed restart is reached,
// so the count stays 1.
test.each([
  ['ar', [true], 1],
  ['ar', [false, true], 1],
  ['ar', [true, true], 1],
  ['en', [true, true], 0],
] as const)('a change to %s with the restart options %j', async (language, restarts, count) => {
  const storage = await dedupedInitializeMigratedStorage();
  storage.locale = 'en';
  const change = changeLang(language, ...restarts);
  // The change waits on faked timers, so awaiting it before they run would never end.
  await vi.runAllTimersAsync();
  await change;
  expect(restart).toHaveBeenCalledTimes(count);
  expect(storage.locale).toBe(language);
});

test('there is no restart when the layout already fits the language', async () => {
  await syncLayoutDirection();
  expect(restart).not.toHaveBeenCalled();
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { punchBlockClock, startPunchBlock } from './punchBlockTimer';

const NOW = Date.parse('2026-03-10T09:00:00Z');

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  vi.useFakeTimers({ now: NOW });
});
afterEach(() => vi.useRealTimers());

test.each([
  ['a moment later', 20_000, 40],
  ['when it is over', 60_000, 0],
  ['by a clock that was put back a little', -2000, 62],
  ['by a clock that was a day ahead', -86_400_000, 0],
])('%s the next punch waits as long as it should', (_, passed, timeLeft) => {
  startPunchBlock(60);
  vi.setSystemTime(NOW + passed);
  expect(punchBlockClock.getSnapshot()).toMatchObject({ timeLeft, isBlocked: timeLeft > 0 });
});

/*
 * Checks how many seconds of a 60-second punch block remain after the device's clock has moved
 * forward or back.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dedupedInitializeMigratedStorage } from '@/core/storage/migratedStorage';
import { punchBlockClock, startPunchBlock } from './punchBlockTimer';

const NOW = Date.parse('2026-03-10T09:00:00Z');

beforeEach(async () => {
  await dedupedInitializeMigratedStorage();
  vi.useFakeTimers({ now: NOW });
});
afterEach(() => vi.useRealTimers());

// Two seconds back leaves 62,000 ms, within twice the block's length, so it counts. A day back
// leaves 86,460,000 ms, so the stored end is dropped.
test.each([
  ['after 20 seconds', 20_000, 40],
  ['after the whole minute', 60_000, 0],
  ['after the clock was set back by seconds', -2000, 62],
  ['after the clock was set back by a day', -86_400_000, 0],
])('%s, the punch block has the right time left', (_, passed, timeLeft) => {
  startPunchBlock(60);
  vi.setSystemTime(NOW + passed);
  expect(punchBlockClock.getSnapshot()).toMatchObject({ timeLeft, isBlocked: timeLeft > 0 });
});

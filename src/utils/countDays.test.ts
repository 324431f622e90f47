/*
 * Checks the counting of calendar days in a time zone where a day can start at 01:00, and across a
 * leap day and a new year.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { countDays } from './countDays';

// The rows hold plain texts, so dates are parsed inside the tests, after this hook has set the
// zone.
beforeAll(() => void vi.stubEnv('TZ', 'Africa/Cairo'));
afterAll(() => void vi.unstubAllEnvs());

test.each([
  // Daylight saving time begins at midnight: 24 April starts at 01:00.
  ['2026-04-24', '2026-04-25', 1],
  ['2026-04-23', '2026-04-24', 1],
  ['2026-04-25', '2026-04-24', -1],
  ['2026-10-29', '2026-10-31', 2],
  ['2024-02-28', '2024-03-01', 2],
  ['2026-12-31T23:59', '2027-01-01T00:01', 1],
  ['2026-03-10T00:01', '2026-03-10T23:59', 0],
])('from %s to %s: %i', (from, to, days) => {
  expect(countDays(from, to)).toBe(days);
});

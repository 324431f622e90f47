/*
 * Checks the next greeting change on both sides of a boundary: 05:00 itself already leads to
 * 12:00, and from 17:00 on the change is the following midnight.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { getNextGreetingChangeTime } from './greetingTimeClock';

test.each([
  ['2026-03-10T04:59', '2026-03-10 05:00'],
  ['2026-03-10T05:00', '2026-03-10 12:00'],
  ['2026-03-10T16:59', '2026-03-10 17:00'],
  ['2026-03-10T17:00', '2026-03-11 00:00'],
])('the greeting shown at %s changes at %s', (now, change) => {
  expect(getNextGreetingChangeTime(dayjs(now)).format('YYYY-MM-DD HH:mm')).toBe(change);
});

import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { getAge, notBefore } from './getAge';

test.each([
  ['2026-03-10T08:00:00', 'an hour ago'],
  // The service's clock is ahead of the device's.
  ['2026-03-10T09:05:00', 'a few seconds ago'],
  ['', ''],
])('what happened at %s reads "%s" at nine', (moment, text) => {
  expect(getAge(moment, notBefore(moment, dayjs('2026-03-10T09:00:00')))).toBe(text);
});

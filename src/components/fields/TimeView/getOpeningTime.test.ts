/*
 * Pins down which texts are read as a time of day and which fall back to the current time; the
 * clock is frozen so that the fallback has a known value.
 */
import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getOpeningTime } from './getOpeningTime';

const NOW = '10:20';
beforeEach(() => vi.useFakeTimers({ now: new Date(`2026-03-10T${NOW}`) }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test.each([
  ['07:45 PM', '19:45'],
  ['12:10 AM', '00:10'],
  ['12:30 PM', '12:30'],
  ['11:59 pm', '23:59'],
  ['7:05', '07:05'],
  ['00:00', '00:00'],
  ['7:05:30', NOW],
  ['soon', NOW],
  ['', NOW],
])('"%s" opens at %s', (text, time) => {
  expect(dayjs(getOpeningTime(text)).format('HH:mm')).toBe(time);
});

test('a duration of half an hour is kept on the day on which daylight saving time begins', () => {
  // In Cairo the clocks jump from 00:00 to 01:00 on this date, so 00:30 can only be returned by
  // moving to the next day, as `atHour` does.
  vi.stubEnv('TZ', 'Africa/Cairo');
  vi.setSystemTime('2026-04-24T09:00:00Z');
  expect(dayjs(getOpeningTime('00:30')).format('HH:mm')).toBe('00:30');
});

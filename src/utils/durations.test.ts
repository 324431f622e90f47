import { expect, test } from 'vitest';
import type { Translate } from '@/i18n/i18n';
import { durationByMinutes, getDurationString, getTimeString } from './durations';

const ENGLISH: Record<string, string> = {
  'be.hour.singularize': '1 hr',
  'be.hour.pluralize': '{{value}} hrs',
  'be.minute.singularize': '1 min',
  'be.minute.pluralize': '{{value}} mins',
};
const translate: Translate = (key, options) =>
  (ENGLISH[key] ?? key).replace('{{value}}', String(options?.value));

test.each([
  [90, '1 hr 30 mins'],
  [61, '1 hr 1 min'],
  [120, '2 hrs'],
  [0.4, '1 min'],
  [-30, '30 mins'],
  [90.25, '1 hr 30.3 mins'],
  [119.97, '2 hrs'],
  [Number.NaN, ''],
])('%d minutes last %s', (minutes, text) => {
  expect(getDurationString(minutes, translate)).toBe(text);
});

test.each([
  [-75, 'minutes', '-01:15'],
  [6000, 'minutes', '100:00'],
  [59.6, 'minutes', '01:00'],
  [3725, 'seconds', '01:02:05'],
  [3599.7, 'seconds', '01:00:00'],
  [-59, 'seconds', '-00:00:59'],
] as const)('the counter of %d %s shows %s', (value, unit, text) => {
  expect(getTimeString(value, unit)).toBe(text);
});

test.each([
  [75, '01:15'],
  [-75, '-01:15'],
  ['1500', '25:00'],
  [undefined, 0],
  ['late', 0],
])('%s minutes written for the service: %s', (minutes, text) => {
  expect(durationByMinutes(minutes)).toBe(text);
});

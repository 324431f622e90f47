/*
 * Checks the greeting at fixed local times, covering the weekday rotation, the edges of the parts
 * of the day, and the order in which birthday, anniversary and missing name take effect.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import { getGreetingLabel } from './getGreetingLabel';

const born = { date_of_birth: '1990-03-10' };
const joined = { joining_date: '2015-03-10' };

// The last row is the joining day itself: zero full years have passed, so the usual Tuesday
// greeting appears. The 21 years in 2036 check that the ordinal isn't always "th".
test.each([
  // A Wednesday
  ['2026-03-11T04:59', 'Sara', {}, 'Ready when you are, Sara'],
  ['2026-03-11T11:59', 'Sara', {}, 'Let’s get started, Sara'],
  ['2026-03-11T12:00', 'Sara', {}, 'Here’s what’s happening, Sara'],
  // A Sunday, a Friday
  ['2026-03-08T05:00', 'Sara', {}, 'Morning, Sara—ready when you are'],
  ['2026-03-13T17:00', 'Sara', {}, 'Evening, Sara—Here’s what’s happening'],
  // Days to celebrate
  ['2026-03-10T09:00', 'Sara', { ...born, ...joined }, 'Happy Birthday, Sara!'],
  ['2026-03-10T09:00', '', born, 'Let’s get started!'],
  ['2026-03-10T09:00', 'Sara', joined, 'Happy 11th work anniversary, Sara! '],
  ['2036-03-10T09:00', 'Sara', joined, 'Happy 21st work anniversary, Sara! '],
  ['2015-03-10T09:00', 'Sara', joined, 'Back at it, Sara'],
])('at %s %s is greeted (%j): %s', (now, name, employee, greeting) => {
  expect(getGreetingLabel(name, t, employee, dayjs(now))).toBe(greeting);
});

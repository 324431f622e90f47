/*
 * Checks how leaves and holidays are spread over the sections of the day, week and month views.
 * The fixed period is the second week of March 2026, since `week` counts from 0 here; its seven
 * sections run from 8 to 14 March.
 */
import { expect, test } from 'vitest';
import { startPeriod } from './attendancePeriod';
import { getLeaveSections } from './getLeaveSections';

const period = { ...startPeriod(), year: 2026, month: 3, week: 1, selectedDate: '2026-03-10' };
const leave = (id: number) => ({ id, from: '2026-03-09', to: '2026-03-10' });
const days = [
  { date: '2026-03-09', leave_requests: [leave(1)] },
  { date: '2026-03-10', leave_requests: [leave(1)] },
  { date: '2026-03-12', leave_requests: [leave(2)] },
];

test.each([
  ['Day', [[1]]],
  ['Week', [[], [1], [1], [], [2], [], []]],
  // Leave 1 lasts two days and is listed once.
  ['Month', [[], [1, 2], [], [], []]],
] as const)('each section of the %s view lists its leaves', (calendarType, expected) => {
  const sections = getLeaveSections({ ...period, calendarType }, days);
  expect(sections.map(({ leaves }) => leaves.map(({ id }) => id))).toEqual(expected);
});

// The two holidays share name and dates and differ only in their location, so a key without the
// location would merge them.
test('two offices each keep their holiday, even if both begin on the same day', () => {
  const holiday = (location: string) => ({
    name_i18n: 'Spring holiday',
    from_date: '2026-03-09',
    to_date: '2026-03-10',
    group_names: { locations: [location] },
  });
  const holidays = [holiday('Riyadh'), holiday('Jeddah')];
  const [, second] = getLeaveSections({ ...period, calendarType: 'Month' }, [
    { date: '2026-03-09', holidays },
    { date: '2026-03-10', holidays },
  ]);
  // Both holidays are given on two days, and the four entries shrink to two in their first order.
  expect(second?.holidays).toEqual(holidays);
});

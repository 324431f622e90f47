/*
 * Checks which shift is picked at a given time and whether its due punch has been made. Each row
 * gives a time, the day's shifts, the id of the expected shift and the punch already made; an
 * empty last column means that the punch is still due.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { getDuePunch } from './getDuePunch';

const shift = (id: number, from: string, to: string, in_time = '', out_time = '') => ({
  id,
  shift_start_time: from,
  shift_end_time: to,
  in_time,
  out_time,
});
const OFFICE = ['09:00 AM', '05:00 PM'] as const;
const EVENING = ['04:00 PM', '12:00 AM'] as const;
/**
 * Has a punch in but no punch out, so the rows for the second shift also show that an unfinished
 * first shift doesn't hold up the next one.
 */
const MORNING = shift(1, '08:00 AM', '12:00 PM', '07:55 AM');
const NOON = ['01:00 PM', '05:00 PM'] as const;

// At 16:00 exactly 60 minutes of office hours are left, which is no longer more than the last
// hour, so the punch out is due. At 03:00 the night shift's end is nearer than its start, 180
// minutes against 300, but with 180 minutes left the employee still counts as at work.
test.each([
  ['punch in missing', '08:55', [shift(1, ...OFFICE)], 1, ''],
  ['punch in made', '09:05', [shift(1, ...OFFICE, '08:58 AM')], 1, 'in'],
  ['punch out missing', '16:55', [shift(1, ...OFFICE, '08:58 AM')], 1, ''],
  ['punch out made', '17:05', [shift(1, ...OFFICE, '08:58 AM', '05:01 PM')], 1, 'out'],
  [
    'an early shift in its second half',
    '09:15',
    [shift(1, '05:00 AM', '01:00 PM', '04:55 AM')],
    1,
    'in',
  ],
  [
    'a late shift in its second half',
    '16:25',
    [shift(1, '12:00 PM', '08:00 PM', '11:58 AM')],
    1,
    'in',
  ],
  [
    'a night shift in its second half',
    '03:00',
    [shift(1, '10:00 PM', '06:00 AM', '09:55 PM')],
    1,
    'in',
  ],
  ['the last hour of office hours', '16:00', [shift(1, ...OFFICE, '08:58 AM')], 1, ''],
  ['punch in by a clock that is ahead', '08:59', [shift(1, ...OFFICE, '09:00 AM')], 1, 'in'],
  ['punch in for one hour', '09:05', [shift(1, '09:00 AM', '10:00 AM', '09:04 AM')], 1, 'in'],
  ['evening shift with punch in', '16:07', [shift(1, ...EVENING, '04:05 PM')], 1, 'in'],
  ['evening shift without punch in', '16:07', [shift(1, ...EVENING)], 1, ''],
  ['second shift without punch out', '16:25', [MORNING, shift(2, ...NOON)], 2, ''],
  ['second shift with punch out', '17:00', [MORNING, shift(2, ...NOON, '', '05:00 PM')], 2, 'out'],
])('%s at %s', (_, time, employee_shifts, id, done) => {
  // The text has no offset, so it is read as local time and the result doesn't depend on the time
  // zone.
  const due = getDuePunch({ employee_shifts }, dayjs(`2026-03-10T${time}`));
  expect(due).toMatchObject({ shift: { id }, isIn: done === 'in', isOut: done === 'out' });
});

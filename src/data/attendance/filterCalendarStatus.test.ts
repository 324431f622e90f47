/*
 * Runs `filterCalendarStatus` over a table of small day records, each with just the fields that
 * its case needs. Several rows hold facts that compete, such as a holiday with an absence, so
 * together they fix the order in which the function weighs them.
 */
import { expect, test } from 'vitest';
import { filterCalendarStatus } from './filterCalendarStatus';

// Missing figures are not zeros: a present day with no delay or shortage given expects 'null', not
// 'is_present'. The empty `leave_type` still counts as leave.
test.each([
  ['late and short', { status: 'is_present', total_delay: 10, total_shortage: 5 }, 'late_in'],
  ['short', { status: 'is_present', total_delay: 0, total_shortage: 5 }, 'early_out'],
  ['as planned', { status: 'is_present', total_delay: 0, total_shortage: 0 }, 'is_present'],
  ['without figures', { status: 'is_present' }, 'null'],
  ['a planned day', { shift_status: 'published' }, 'published'],
  ['a planned day off', { shift_status: 'published', is_day_off: true }, 'null'],
  ['a day off', { is_day_off: true, status: 'is_absent' }, 'day_off'],
  [
    'absent on a planned day off',
    { shift_status: 'published', is_day_off: true, status: 'is_absent' },
    'is_absent',
  ],
  ['an excused holiday', { is_holiday: true, status: 'not_required' }, 'is_excused'],
  ['an absence on a holiday', { is_holiday: true, status: 'is_absent' }, 'not_required'],
  ['a day of leave', { leave_type: '', status: 'is_absent' }, 'not_required'],
])('%s (%j) has the status %s', (_, day, status) => {
  expect(filterCalendarStatus(day)).toBe(status);
});

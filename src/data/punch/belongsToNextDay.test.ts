/*
 * Checks when a punch counts for the next day, with a table of clock times, today's shifts,
 * tomorrow's shifts and expected answers. Each row becomes two day records and a moment that is
 * passed in, not read from the clock.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { belongsToNextDay } from './belongsToNextDay';

/** A shift with its windows for punching in and out. */
const shift = (start: string, end: string, from: string, to: string, last: string) => ({
  id: 1,
  shift_start_time: start,
  shift_end_time: end,
  clocking_in_start_time: from,
  clocking_in_end_time: to,
  clocking_out_end_time: last,
});
/**
 * Punching in opens at 11 PM on the evening before, so 23:50 belongs to the next day, while 22:59
 * is a minute too early.
 */
const MIDNIGHT = shift('12:00 AM', '08:00 AM', '11:00 PM', '12:30 AM', '10:00 AM');
const QUARTER_PAST = shift('12:15 AM', '08:15 AM', '11:15 PM', '12:45 AM', '10:15 AM');
/**
 * Begins before midnight, so a punch at 23:50 stays with today although the shift ends tomorrow.
 */
const QUARTER_TO = shift('11:45 PM', '07:45 AM', '10:45 PM', '12:15 AM', '09:45 AM');
const NIGHT = shift('10:00 PM', '06:00 AM', '09:00 PM', '10:30 PM', '08:00 AM');
const OFFICE = shift('09:00 AM', '05:00 PM', '08:00 AM', '09:30 AM', '07:00 PM');
const EVENING = shift('04:00 PM', '12:00 AM', '03:00 PM', '04:30 PM', '02:00 AM');
/** At a place whose time is an hour ahead of the device's. */
const EAST = { location: { timezone: 14_400 } };
/**
 * Without a punch out, the evening shift keeps the punch at 23:50, because it can be punched out
 * until 02:00 AM.
 */
const isIn = { in_time: '03:55 PM' };
/**
 * Never punched out, but at 23:50 the midnight shift is long past 10:00 AM, its last time for
 * punching out, so it doesn't hold the punch back.
 */
const forgotten = { in_time: '11:50 PM' };

test.each([
  ['the first night', '23:50', [], [MIDNIGHT], true],
  ['a later night', '23:50', [{ ...MIDNIGHT, ...forgotten }], [MIDNIGHT], true],
  ['before the window', '22:59', [MIDNIGHT], [MIDNIGHT], false],
  ['a shift from a quarter past midnight', '23:15', [], [QUARTER_PAST], true],
  ['a shift that starts before midnight', '23:50', [QUARTER_TO], [QUARTER_TO], false],
  ['a night shift', '21:55', [NIGHT], [NIGHT], false],
  ['office hours', '18:30', [OFFICE], [OFFICE], false],
  ['still in an evening shift', '23:50', [{ ...EVENING, ...isIn }], [MIDNIGHT], false],
  ['after it', '23:50', [{ ...EVENING, ...isIn, out_time: '11:45 PM' }], [MIDNIGHT], true],
  ['past midnight there', '23:40', [], [{ ...MIDNIGHT, ...EAST }], true],
  [
    'a later night there',
    '23:40',
    [{ ...MIDNIGHT, ...EAST, ...forgotten }],
    [{ ...MIDNIGHT, ...EAST }],
    true,
  ],
  ['the last night of the week', '23:50', [{ ...MIDNIGHT, ...forgotten }], [], true],
])('%s at %s', (_, time, today, tomorrow, isNextDay) => {
  // With this offset, 23:40 is already 00:40 at the place with 14,400 seconds, which is UTC+4.
  const now = dayjs(`2026-03-10T${time}:00+03:00`);
  const days = [today, tomorrow].map((employee_shifts) => ({ employee_shifts }));
  expect(belongsToNextDay(days[0], days[1], now)).toBe(isNextDay);
});

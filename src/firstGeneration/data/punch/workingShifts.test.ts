/*
 * Pins the minute arithmetic of `getActualTimeWorked` and `getWorkedToday` with fixed clocks. The
 * first table sets the fake system time, which the function reads through its default `clock`. The
 * second passes its clock directly and gives the day a total of 240, so another result proves that
 * the shifts were counted again.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getActualTimeWorked, getWorkedToday } from './workingShifts';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const NIGHT = { shift_start_time: '10:00 PM', shift_end_time: '06:00 AM' };
const MIDNIGHT = {
  shift_start_time: '12:00 AM',
  shift_end_time: '08:00 AM',
  clocking_in_start_time: '11:00 PM',
  clocking_in_end_time: '12:30 AM',
};
const EARLY = { shift_start_time: '06:00 AM', shift_end_time: '10:00 AM' };

// A sole shift ignores its punch out: 09:00 to 11:30 gives 150. At 16:20, a punch in at 11:50 PM
// gives 980 - 1430 + 1440 = 990.
test.each([
  ['11:30', [{ in_time: '09:00 AM', out_time: '10:00 AM' }], 150],
  [
    '15:00',
    [
      { in_time: '08:00 AM', out_time: '12:00 PM' },
      { in_time: '01:00 PM', out_time: '' },
    ],
    360,
  ],
  ['02:00', [{ ...MIDNIGHT, in_time: '12:00 AM' }], 120],
  ['02:00', [{ ...MIDNIGHT, in_time: '11:50 PM' }], 130],
  ['16:20', [{ ...MIDNIGHT, in_time: '11:50 PM' }], 990],
  ['23:49', [{ ...MIDNIGHT, in_time: '11:50 PM' }], -1],
  ['23:55', [{ ...MIDNIGHT, in_time: '11:50 PM' }], 5],
  ['08:00', [{ ...EARLY, in_time: '08:05 AM' }], -5],
  ['01:00', [{ ...NIGHT, in_time: '10:00 PM' }], 180],
  ['11:30', [], 0],
])('worked at %s with %o: %i', (time, shifts, minutes) => {
  vi.setSystemTime(new Date(`2026-03-10T${time}`));
  expect(getActualTimeWorked(shifts)).toBe(minutes);
});

// In the last case a recount would give 240 + 60 = 300, so 240 shows that the day's total was
// taken.
test.each([
  ['the second runs', { in_time: '08:00 AM', out_time: '12:00 PM' }, { in_time: '01:00 PM' }, 360],
  ['the first has no punch out', { in_time: '08:00 AM' }, { in_time: '01:00 PM' }, 360],
  ['both are over', { in_time: '08:00 AM' }, { in_time: '01:00 PM', out_time: '02:00 PM' }, 240],
])('the worked time of two shifts: %s', (_, first, second, minutes) => {
  const employee_shifts = [{ ...first, shift_end_time: '12:00 PM' }, second];
  const day = { employee_shifts, total_actual_work_duration: 240 };
  expect(getWorkedToday(day, new Date('2026-03-10T15:00'))).toBe(minutes);
});

import { expect, test } from 'vitest';
import { EMPTY_CORRECTION } from './CorrectionValues';
import { getOpenSides, getRecordedPunches } from './correctionRules';
import { isPunchOnNextDay, proposePunch } from './proposals';

const shift = { id: 1, shift_start_time: '09:00 AM', shift_end_time: '05:00 PM' };

test('a clock-in that only the day knows is shown, and is still missing from its shift', () => {
  const day = { in_time: '07:00 AM', employee_shifts: [shift] };
  expect(getRecordedPunches(day, shift)).toMatchObject({
    in: { time: '07:00 AM', isOff: false },
    out: { time: undefined },
  });
  expect(getOpenSides(EMPTY_CORRECTION, day, shift)).toEqual({ in: true, out: true });
});

test.each([
  ['10 March, 2026', false],
  ['2026-03-10', false],
  ['09 March, 2026', false],
  ['11 March, 2026', true],
  ['2026-03-11', true],
  ['', false],
])('a punch of "%s" is one of the day after: %s', (date, isNextDay) => {
  expect(isPunchOnNextDay('2026-03-10', { id: 1, date })).toBe(isNextDay);
});

test('a punch that doesn’t say its day counts for the corrected one', () => {
  const { moment } = proposePunch('2026-03-10', { id: 1, punch_time: '09:05 AM' });
  expect(moment).toBe('10 March, 2026 09:05 AM');
});

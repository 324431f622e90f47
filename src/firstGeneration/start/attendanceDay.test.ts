/*
 * Checks which days count as open and whether the punch due at a given hour has been made.
 */
import { expect, test } from 'vitest';
import { checkAlreadyPunchedInOrOut, checkIsOpenShift } from './attendanceDay';

/**
 * Without arguments this gives one record with no shifts, which is not the same as no record at
 * all.
 */
const shifts = (...types: (string | null)[]) => [
  { employee_shifts: types.map((open_shift_type) => ({ open_shift_type })) },
];

test.each([
  ['no record', [], true],
  ['a day without shifts', shifts(), true],
  ['one fixed shift', shifts(''), false],
  ['one shift in a time frame', shifts('Timeframe'), true],
  ['two shifts, named by type', shifts('open', 'Timeframe'), false],
  ['two shifts, the second flagged', shifts(null, 'true'), true],
  ['three shifts, the third flagged', shifts(null, null, 'true'), false],
  ['a holiday', [{ ...shifts('')[0], is_holiday: true }], true],
])('%s counts as open: %s', (_, records, isOpen) => {
  expect(checkIsOpenShift(records)).toBe(isOpen);
});

test('after a punch in, a punch is due again in the evening', () => {
  const cameIn = [{ in_punch: '08:02 AM' }];
  // At 9 only the punch in counts, at 12 both punches are needed, and at 17 only the punch out
  // counts.
  const answers = [9, 12, 17].map((hour) => checkAlreadyPunchedInOrOut(cameIn, hour));
  expect(answers).toEqual([true, false, false]);
});

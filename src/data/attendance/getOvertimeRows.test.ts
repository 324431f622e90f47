import { expect, test } from 'vitest';
import { getOvertimeRows } from './getOvertimeRows';

const overtime = (shift: number, rate: number) => ({
  employee_shift_id: shift,
  duration: 60,
  hour_rate: rate,
  overtime_reflection: 90,
});

test.each([
  ['one rate on a day with one shift is summed', [1.5, 1.5], [7], [[120, 1.5]]],
  [
    'several rates stay apart',
    [1.5, 2, 2],
    [7],
    [
      [60, 1.5],
      [60, 2],
      [60, 2],
    ],
  ],
  ['with two shifts each shows its own', [1.5, 1.5], [7, 8], [[60, 1.5]]],
  ["the other shift's is none of this one", [1.5], [8], []],
  ['without any, a row says so', [], [7], [[undefined, undefined]]],
])('%s', (_, rates, shifts, expected) => {
  const day = {
    approved_overtimes: rates.map((rate, index) => overtime(shifts[index] ?? 7, rate)),
    employee_shifts: shifts.map((id) => ({ id })),
  };
  expect(getOvertimeRows(day, 7).map(({ duration, rate }) => [duration, rate])).toEqual(expected);
});

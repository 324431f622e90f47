/*
 * Checks when approved overtimes are merged into one row, when they stay apart, and how the rows
 * are limited to shift 7, which every case asks for.
 */
import { expect, test } from 'vitest';
import { getOvertimeRows } from './getOvertimeRows';

/**
 * Each approval lasts 60 minutes, so a merged pair shows as 120.
 */
const overtime = (shift: number, rate: number) => ({
  employee_shift_id: shift,
  duration: 60,
  hour_rate: rate,
  overtime_reflection: 90,
});

test.each([
  [
    'on a day with one shift, approvals at the same rate are added up',
    [1.5, 1.5],
    [7],
    [[120, 1.5]],
  ],
  [
    'approvals at different rates stay separate rows',
    [1.5, 2, 2],
    [7],
    [
      [60, 1.5],
      [60, 2],
      [60, 2],
    ],
  ],
  ['on a day with two shifts, only the given shift counts', [1.5, 1.5], [7, 8], [[60, 1.5]]],
  ["another shift's overtime is left out", [1.5], [8], []],
  ['without approved overtime, there is one empty row', [], [7], [[undefined, undefined]]],
])('%s', (_, rates, shifts, expected) => {
  // Approvals are matched to shifts by position, and those beyond the list belong to shift 7.
  const day = {
    approved_overtimes: rates.map((rate, index) => overtime(shifts[index] ?? 7, rate)),
    employee_shifts: shifts.map((id) => ({ id })),
  };
  expect(getOvertimeRows(day, 7).map(({ duration, rate }) => [duration, rate])).toEqual(expected);
});

/*
 * Checks which record supplies the dates when a return from a leave is cancelled, and how the pay
 * rates of a sick leave are grouped by the start of their year.
 */
import { expect, test } from 'vitest';
import { getLeaveProperties, getReturnDate, getTakenSickYears } from './getResumptionFacts';

/**
 * Without a start date the rate has no employee leave at all, the case that ends up under the
 * empty year.
 */
const rate = (from: string | undefined, days: number) => ({
  rate: 100,
  days,
  employee_leave: from ? { from } : null,
});

test('a cancellation shows the dates of the return that it cancels', () => {
  const request = { return_date: '2026-02-02', from: '2026-01-28', to: '2026-02-03' };
  const details = { is_cancellation_request: true, request, leave_type: { name: 'Unpaid' } };
  expect(getReturnDate(details)).toBe('2026-02-02');
  expect(getLeaveProperties(details)).toMatchObject([{ from: '2026-01-28', to: '2026-02-03' }]);
});

test('each sick-leave year has its own balance; days without one come first', () => {
  // The two rates of 2025-05-01 are not neighbours, so grouping must go by date and not by
  // position.
  const leave_pay_rates = [rate('2025-05-01', 2), rate(undefined, 1), rate('2025-05-01', 3)];
  const details = { leave_pay_rates, leave_request: { leave_type: { leave_type: 'sick' } } };
  const years = getTakenSickYears(details).map(({ from, rates }) => [from, rates.length]);
  expect(years).toEqual([
    ['', 1],
    ['2025-05-01', 2],
  ]);
  expect(getTakenSickYears({ ...details, leave_request: { leave_type: null } })).toEqual([]);
});

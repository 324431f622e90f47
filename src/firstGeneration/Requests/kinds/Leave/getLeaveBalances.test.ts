/*
 * Checks which balance cards a leave yields and in which order. Each card is cut down to its id,
 * the days taken and the days left, so labels and pay breakdowns are not compared.
 */
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import { getLeaveBalances, type LeaveDetails } from './getLeaveBalances';

const ANNUAL = { leave_type: { leave_type: 'annual', label: 'Annual' }, requested_days: 5 };
/**
 * Keeps the 5 requested days of ANNUAL, so a deduction of 5 covers the leave and one of '2' leaves
 * a shortage.
 */
const TOIL = { ...ANNUAL, toil_balance_deduction_enabled: true };
const read = (details: LeaveDetails) =>
  getLeaveBalances(details, t).map(({ id, leaveDays, remainingDays }) => [
    id,
    leaveDays,
    remainingDays,
  ]);

// The text '2' is deliberate input: amounts may arrive as text and must come out as numbers.
test.each<[string, LeaveDetails, unknown[]]>([
  ['the leave balance', { ...ANNUAL, pending_balance: 12 }, [['leave', 5, 12]]],
  [
    'time off in lieu that covers it',
    { ...TOIL, total_toil_deducted_and_reserved_balance: 5, toil_pending_balance: 1 },
    [['toil', 5, 1]],
  ],
  [
    'both where it does not',
    {
      ...TOIL,
      total_toil_deducted_and_reserved_balance: '2',
      total_deducted_and_reserved_balance: 3,
    },
    [
      ['toil', 2, 0],
      ['leave', 3, 0],
    ],
  ],
  ['none while the time off in lieu is not known', TOIL, []],
  [
    'those of a leave that would be cancelled',
    { is_cancellation_request: true, request: { ...ANNUAL, pending_balance: 4 } as LeaveDetails },
    [['leave', 5, 4]],
  ],
])('a leave takes days from %s', (_, details, cards) => {
  expect(read(details)).toEqual(cards);
});

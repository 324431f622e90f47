/*
 * Checks the rows that a leave request shows on its details screen: the balance rows in a table of
 * cases, the summary rows in one test of a cancellation. Balance rows are first flattened to short
 * strings by `read`, so a case reads like the screen, and every case runs on the bare leave and
 * again on a cancellation that wraps it. The summary test gives the leave and its cancellation
 * different values, so a value taken from the wrong one of the two fails.
 */
import { expect, test } from 'vitest';
import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { getLeaveRequestBalanceProperties } from './getLeaveRequestBalanceProperties';
import { getLeaveRequestSummaryProperties } from './getLeaveRequestSummaryProperties';

type Leave = RequestDetails & Partial<LeaveFacts>;

/**
 * A ready label wins over a label key, and nothing is translated here, so keyed rows print as
 * `label.remaining: 12`. A row without a value still prints, with nothing after the colon.
 */
const read = (rows: RequestDetailsProperty[]) =>
  rows.map((row) => `${row.label ?? row.labelKey}: ${'value' in row ? row.value : ''}`);

const type = (leave_type: string, label: string) => ({ leave_type: { leave_type, label } });

// Order matters in the expected rows. In the sick case the first and third rates share the year of
// 1 Mar, so they are grouped around the second: 2 + 1 = 3 days, with 5 remaining taken from the
// one entry that states a balance. With time off in lieu, 5 requested days split into 2 and 3;
// when it takes all 5, no annual rows follow.
test.each<[string, Leave, string[]]>([
  [
    'without pay rates everything is paid in full',
    { ...type('annual', 'Annual'), requested_days: '3', pending_balance: 12 },
    ['To deduct from Annual: 3', '100% paid: 3', 'label.remaining: 12'],
  ],
  [
    'an unpaid leave is paid with nothing',
    {
      ...type('unpaid', 'Unpaid'),
      requested_days: 2,
      leave_pay_rates: [{ rate: 100, days: 2 }],
    },
    ['To deduct from Unpaid: 2', '0% paid: 2', 'label.remaining: 0'],
  ],
  [
    'each sick-leave year has its own balance',
    {
      ...type('sick', 'Sick'),
      leave_pay_rates: [
        { rate: 100, days: 2, employee_leave: { from: '2025-03-01', remaining_balance: 5 } },
        { rate: 75, days: 1, employee_leave: { from: '2025-03-20', remaining_balance: 9 } },
        { rate: 50, days: 1, employee_leave: { from: '2025-03-01' } },
      ],
    },
    [
      'To deduct from Sick (1 Mar, 2025): 3',
      '100% paid: 2',
      '50% paid: 1',
      'label.remaining: 5',
      'To deduct from Sick (20 Mar, 2025): 1',
      '75% paid: 1',
      'label.remaining: 9',
    ],
  ],
  [
    'time off in lieu that covers only a part comes first',
    {
      ...type('annual', 'Annual'),
      toil_balance_deduction_enabled: true,
      total_toil_deducted_and_reserved_balance: 2,
      toil_pending_balance: 1,
      requested_days: 5,
      total_deducted_and_reserved_balance: 3,
      pending_balance: 7,
    },
    [
      'To deduct from Time off in lieu: 2',
      '100% paid: 2',
      'label.remaining: 1',
      'To deduct from Annual: 3',
      '100% paid: 3',
      'label.remaining: 7',
    ],
  ],
  [
    'time off in lieu that covers all stands alone',
    {
      ...type('annual', 'Annual'),
      toil_balance_deduction_enabled: true,
      total_toil_deducted_and_reserved_balance: 5,
      requested_days: 5,
    },
    ['To deduct from Time off in lieu: 5', '100% paid: 5', 'label.remaining: 0'],
  ],
])('%s', (_, leave, rows) => {
  expect(read(getLeaveRequestBalanceProperties(leave, t))).toEqual(rows);
  // The wrapper has no leave fields of its own, so equal rows prove that they are read from
  // `request`.
  const cancellation = { is_cancellation_request: true, request: leave };
  expect(read(getLeaveRequestBalanceProperties(cancellation, t))).toEqual(rows);
});

test('a cancellation has its own requester, number and status, and the dates of the leave', () => {
  const leave = {
    ...type('sick', 'Sick leave'),
    from: '2025-03-01',
    to: '2025-03-01',
    applied_days: 0.5,
    half_day_leave: { time: 'second_half' },
    seha_id: 'PSL1',
    sequential_id: 4,
    status: 'approved',
  };
  const details = {
    is_cancellation_request: true,
    request: leave,
    sequential_id: 9,
    status: 'pending',
    created_by: { id: 2 },
    employee: { id: 1 },
  };
  const rows = getLeaveRequestSummaryProperties(details, t);
  expect(rows.map(({ labelKey }) => labelKey)).toEqual([
    'label.requested_on',
    'label.requested_by',
    'label.id_request',
    'label.seha_id',
    'label.request_type',
    'label.type',
    'label.status',
    'label.leave_duration',
  ]);
  // An empty object matches any row, so those four rows are checked only by their keys above; the
  // number of rows must still agree.
  expect(rows).toMatchObject([
    {},
    {},
    { value: 9 },
    {},
    { badgeAppearance: 'danger' },
    { value: 'Sick leave\nhalf day - second half' },
    { status: 'pending', isAutomation: false },
    { from: '2025-03-01', days: 0.5 },
  ]);
  // Other requests that contain a leave show the leave's dates as well.
  const holder = getLeaveRequestSummaryProperties({ request: leave, from: '2025-02-01' }, t);
  // The holder's own `from` is 2025-02-01, so this passes only if the date comes from the leave
  // inside it.
  expect(holder).toContainEqual(expect.objectContaining({ from: '2025-03-01', days: 0.5 }));
});

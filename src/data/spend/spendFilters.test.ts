/*
 * Checks how chosen filters are counted, in total and by segment, and how they turn into query
 * parameters. Both tests take default filters and override single fields.
 */
import { expect, test } from 'vitest';
import {
  defaultAllExpensesFilter,
  defaultMyExpensesFilter,
  defaultToReviewFilter,
} from './ExpenseFilters';
import { getFilterCount, getSegmentCounts } from './filterCounts';
import { getFilterQuery } from './getFilterQuery';

const { report, claim } = defaultAllExpensesFilter;
const newest = { sort_by: 'created_at', order: 'desc' } as const;

// A list counts once, however many ids it holds: two categories, a minimum amount and a sort order
// give 3, of which 2 belong to the details and 1 to the sort. Sorting by `updated_at` in ascending
// order adds nothing.
test.each([
  [defaultToReviewFilter, 0, {}],
  [defaultMyExpensesFilter.claim, 0, {}],
  [report, 0, {}],
  [{ ...defaultToReviewFilter, needsAttention: true, submitterIds: [4] }, 2, { submitter: 1 }],
  [{ ...report, payrollSync: ['synced'], accountingSync: ['synced'] }, 2, { status: 2 }],
  [{ ...report, statusAll: false, status: 'paid' }, 1, { status: 1 }],
  [{ ...claim, categoryIds: [1, 2], minBillAmount: '5', sort: newest }, 3, { details: 2, sort: 1 }],
  [{ ...claim, sort: { sort_by: 'updated_at', order: 'asc' } as const }, 0, {}],
])('counts the chosen filters in %j', (filters, count, segments) => {
  expect(getFilterCount(filters)).toBe(count);
  // Only the named segments are compared, so a row with {} really checks just the total.
  expect(getSegmentCounts(filters)).toMatchObject(segments);
});

/** Removes undefined members, like the query of an address. */
const sent = (query: object) => JSON.parse(JSON.stringify(query));

test('only chosen filters are sent', () => {
  const mine = defaultMyExpensesFilter.report;
  expect(sent(getFilterQuery(mine, mine))).toEqual({});
  const drafts = { statusAll: true, status: 'draft' };
  // `statusAll` wins over the draft status, which is therefore absent here. The sync lists of a
  // report are sent even when they are empty.
  expect(sent(getFilterQuery(drafts, { ...report, sort: newest, submitterIds: [3, 7] }))).toEqual({
    ...newest,
    'employee_ids[]': [3, 7],
    'payroll_sync_status[]': [],
    'account_sync_status[]': [],
  });
  expect(sent(getFilterQuery({ status: 'draft' }, { ...claim, categoryIds: [4] }))).toMatchObject({
    status: 'draft',
    'category_ids[]': [4],
  });
  expect(sent(getFilterQuery({ status: 'draft' }, undefined))).toEqual({ status: 'draft' });
});

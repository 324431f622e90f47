/*
 * Checks the wording and the order of the leave cards against a fixed day, so that the results
 * don't depend on when the tests run. The texts are tested on items written by hand, the order on
 * lists that go through the item builders first. The expected texts are English and come from the
 * default translate function.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { getMyLeaveItems, getTeamLeaveItems } from './getHomeLeaveItems';
import type { HomeLeaveItem } from './HomeLeaveItem';
import {
  getHomeLeavesSectionItemDescription,
  getHomeLeavesSectionItemHeaderDateString,
  getHomeLeavesSectionItemStatus,
  getHomeLeavesSectionItemTitle,
} from './homeLeaveTexts';

/**
 * Midnight matters: dates are compared to the millisecond, and a leave that ends on this day must
 * not count as over.
 */
const today = dayjs('2026-03-10').startOf('day');

// The last two rows have a date that can't be parsed. Every comparison with it is false and its
// distance is 0, so "soon" reads as not yet started and "open" as ending today.
test.each([
  ['2026-03-01', '2026-03-09', 'Ended 1 day ago'],
  ['2026-03-09', '2026-03-10', 'Ends today'],
  ['2026-03-01', '2026-03-12', 'Ends in 2 days'],
  ['2026-03-10', '2026-03-11', 'Starts today'],
  ['2026-03-13', '2026-03-13', 'Starts in 3 days'],
  ['soon', '2026-03-13', 'Starts today'],
  ['2026-03-01', 'open', 'Ends today'],
])('a leave from %s to %s: %s', (start_date, end_date, text) => {
  // The type is "running" even for leaves that haven't begun, as the header goes by the dates
  // alone.
  const item: HomeLeaveItem = { type: 'running', start_date, end_date };
  expect(getHomeLeavesSectionItemHeaderDateString(item, today)).toBe(text);
});

// The rows cover a negative count, a type that already contains the word "leave", and a missing
// type.
test.each([
  [{ leave_type: 'Annual', applied_days: -3 }, 'Annual leave (3 days)'],
  [{ leave_type: 'Sick leave', applied_days: 1 }, 'Sick leave (1 day)'],
  [{ applied_days: 0.5 }, 'Unknown leave (0.5 days)'],
])('%j is called %s', (leave, title) => {
  expect(getHomeLeavesSectionItemTitle({ type: 'upcoming', ...leave })).toBe(title);
});

// The first and last rows look alike but take different paths: the first is found in the table and
// translated, the last is unknown and passed through.
test.each([
  ['Unconfirmed return from leave', 'Unconfirmed return from leave'],
  ['Upcomming', 'Upcoming'],
  ['Partly resumed', 'Partly resumed'],
])('the status "%s" is shown as "%s"', (status, text) => {
  expect(getHomeLeavesSectionItemStatus({ type: 'running', status })).toBe(text);
});

test('own leaves are in reverse order, and the balance comes last even if it is 0', () => {
  const items = getMyLeaveItems({
    running_leaves: [{ id: 1 }, { id: 2 }],
    upcomming_leaves: [{ id: 3 }, { id: 4 }],
    annual_leave: { pending: 0, used: 30 },
  });
  // The balance has no id, so its type marks its place in the list.
  const seen = items.map((item) => ('id' in item ? item.id : item.type));
  expect(seen).toEqual([2, 1, 4, 3, 'balance']);
  expect(items.map((item) => getHomeLeavesSectionItemDescription(item)).at(-1)).toBe(
    'Available: 0 days',
  );
  // Without a pending amount there is no balance card at all, unlike with the 0 above.
  expect(getMyLeaveItems({ annual_leave: {} })).toEqual([]);
});

test('a balance that the service has added up is shown without its floating-point error', () => {
  const balance: HomeLeaveItem = { type: 'balance', amount: 21.700000000000003, used: 0 };
  expect(getHomeLeavesSectionItemDescription(balance)).toBe('Available: 21.7 days');
});

test("a team's leaves are sorted by date, without those that ended yesterday", () => {
  const row = (from: string, to: string): RequestApprovalItem => ({
    request_type: 'LeaveRequest',
    request: { from, to },
  });
  // Out of order on purpose. The row that ended on 9 March is dropped, the one until 10 March is
  // still running today, and the one from 11 March is yet to come.
  const rows = [
    row('2026-03-11', '2026-03-12'),
    row('2026-03-01', '2026-03-09'),
    row('2026-03-05', '2026-03-10'),
  ];
  const items = getTeamLeaveItems(rows, today);
  expect(items.map(({ type }) => type)).toEqual(['team-request-running', 'team-request']);
});

/*
 * Checks the shared `queryClient` and `shouldRetry` without a network or a component. Keys are
 * tested by storing data under several of them and reading back what a shorter key reaches. Retry
 * rules get constructed `ApiFailure` objects directly, while the last test runs a failing fetch,
 * so that the query cache's `onError` decides which data stays. All tests share one client, so it
 * is emptied after each.
 */
import { afterEach, expect, test } from 'vitest';
import { ApiFailure } from '../http/ApiFailure';
import { QueryKeys } from './QueryKeys';
import { queryClient, shouldRetry } from './queryClient';

afterEach(() => queryClient.clear());

const { expense, leaves, location, requests, team, ewa } = QueryKeys;

test.each([
  ['a key whose object contains its fields', expense.expenseClaims({ scope: 'mine' }), [0]],
  ['all expenses, but not the employees', expense.all(), [0, 1]],
  ['any object, by an empty one', leaves.summary(7), [3]],
  ['all dates when it has no date itself', location.punchRestriction(), [4]],
  ['no terms of wage access', ewa.all(), []],
])('a key matches %s', (_, key, expected) => {
  // The position in this list is also the stored data: `{ scope: 'mine' }` reaches 0, whose object
  // has more fields, but not 1, whose `scope` differs.
  const kept = [
    expense.expenseClaims({ scope: 'mine', filters: { status: 'new' } }),
    expense.expenseClaims({ scope: 'team' }),
    expense.allEmployeeData(),
    leaves.summary(7, { year: 2026 }),
    location.punchRestriction('01-02-2026'),
    ewa.tncDetails(),
  ];
  for (const [index, queryKey] of kept.entries()) queryClient.setQueryData(queryKey, index);
  const reached = queryClient.getQueriesData({ queryKey: key }).map(([, data]) => data);
  expect(reached).toEqual(expected);
});

test('a missing part shortens the key, but an empty text or 0 does not', () => {
  expect(team.members(7)).toHaveLength(4);
  expect(team.members(7, '')).toHaveLength(5);
  expect(requests.applicableTypes(0)).toHaveLength(3);
  expect(requests.details()).toHaveLength(2);
});

test.each([
  [undefined, false],
  [4000, true],
  [60_000, false],
])('a request is retried after status 429 with a `Retry-After` of %s ms: %s', (pause, expected) => {
  const failure = new ApiFailure({ url: '/x', method: 'GET', status: 429, pause });
  expect(shouldRetry(0, failure)).toBe(expected);
});

// The optional fourth value is the error text in the body. With it a 400 counts as explained and
// isn't retried, but 500 and 408 still are. The count must be below 3, so 2 passes and 3 doesn't.
test.each([
  [401, 0, false],
  [403, 0, false],
  [404, 0, false],
  [500, 2, true],
  [500, 3, false],
  [undefined, 0, true],
  [400, 0, true],
  [400, 0, false, 'Not yours to see'],
  [500, 0, true, 'Something broke'],
  [408, 0, true, 'Too slow'],
])(
  'a query that failed with status %s is retried after %i retries: %s',
  (status, count, expected, error?: string) => {
    const failure = new ApiFailure({ url: '/x', method: 'GET', status, body: { error } });
    expect(shouldRetry(count, failure)).toBe(expected);
  },
);

test.each([
  ['removed without permission', { status: 403 }, undefined],
  ['removed when the record no longer exists', { status: 404 }, undefined],
  [
    'kept when the password has to be changed',
    { status: 403, body: { required_change_password: true } },
    1,
  ],
  ['kept when a proxy has answered', { status: 404, isForeign: true }, 1],
  ['kept when the service is down', { status: 503 }, 1],
])('after a failed reload, the cached data is %s', async (_, details, kept) => {
  const queryKey = team.members(7);
  // `build` returns the query itself, so its state can be read after the failure without an
  // observer.
  const query = queryClient.getQueryCache().build(queryClient, { queryKey, retry: false });
  query.setData(1);
  const failure = new ApiFailure({ url: '/', method: 'GET', ...details });
  await query
    .fetch({ queryKey, retry: false, queryFn: () => Promise.reject(failure) })
    .catch(() => {});
  expect(query.state).toMatchObject({ data: kept, status: 'error' });
});

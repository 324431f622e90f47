import { QueryClient } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { QueryKeys } from '@/core/query/QueryKeys';
import { getActiveFiltersCount } from '@/utils/getActiveFiltersCount';
import { getRequestListQuery } from './getRequestListQuery';
import { isRowCurrent } from './isRowCurrent';
import { combinePermittedEntities } from './permittedRequestEntities';
import { type RequestPages, refreshRequestLists } from './refreshRequestLists';
import {
  getDefaultRequestListFilters,
  getRequestListFiltersFromFormValues,
  getRequestsListFiltersDefaultValues,
} from './requestListFilterValues';
import { useRequestFiltersStore } from './useRequestFiltersStore';
import { getRequestRows } from './useRequestsInfiniteQuery';

const TYPE = 'filter[request_type][]';
const NO_TYPES = { params: { [TYPE]: [] } };

test.each([
  [
    "of one's own, whoever approves",
    { ...NO_TYPES, approvers: 'others' },
    {},
    { type: 'employee_requests' },
  ],
  [
    'waiting for me',
    { ...NO_TYPES, approvers: 'self' },
    { isTeam: true },
    { type: 'assigned_requests' },
  ],
  [
    'of the whole team',
    { ...NO_TYPES, approvers: 'others' },
    { isTeam: true },
    { type: 'permitted_requests' },
  ],
  ['pending', NO_TYPES, { isTeam: true, isPending: true }, { 'filter[pending_on]': 'self' }],
  ['with every type', NO_TYPES, {}, { [TYPE]: [] }],
  [
    'with every status',
    { ...NO_TYPES, status: ['all', 'Pending'] },
    {},
    { 'filter[status][]': undefined },
  ],
  [
    'with a status that stands before "all"',
    { status: ['Pending', 'all'] },
    {},
    { 'filter[status][]': ['Pending', 'all'] },
  ],
  [
    'of two kinds',
    { type: ['Letter', '12'] },
    {},
    { [TYPE]: ['LetterRequest'], 'filter[request_type_id]': ['12'] },
  ],
])('the parameters for requests %s', (_, filters, scope, expected) => {
  const query = getRequestListQuery(1, filters, scope);
  for (const [name, value] of Object.entries(expected)) expect(query[name]).toEqual(value);
});

test('the chosen types are sent in the same order, whatever the order of choosing', () => {
  const values = getRequestsListFiltersDefaultValues([{ id: 9 }, { id: 10 }], [{ id: 3 }], {
    types: { system: { Letter: true, Leave: true }, custom: { 10: true, 9: true, 8: true } },
  });
  expect(getRequestListFiltersFromFormValues(values).params).toEqual({
    [TYPE]: ['LeaveCancellationRequest', 'LeaveRequest', 'LetterRequest'],
    'filter[request_type_id][]': ['10', '9'],
    'filter[location_id][]': [],
    'filter[status][]': [],
  });
  expect(getActiveFiltersCount(values.types)).toBe(4);
  expect(getActiveFiltersCount(getDefaultRequestListFilters())).toBe(2);
});

test('applying unchanged filters does not change the store', () => {
  const before = useRequestFiltersStore.getState();
  before.setFilters({ ...getDefaultRequestListFilters(), filtersSearch: 'loan', mySearch: 'x' });
  expect(useRequestFiltersStore.getState()).toBe(before);
});

test('an entity that has two of the permissions is offered once, at its first position', () => {
  const [a, b] = [{ id: 1 }, { id: 2 }];
  const entities = { view_employees_leave_requests: [a, b], view_employees_requests: [b] };
  expect(combinePermittedEntities(entities)).toEqual([b, a]);
});

const { fetchPage } = vi.hoisted(() => ({ fetchPage: vi.fn() }));
vi.mock('./fetchRequestsPage', () => ({ fetchRequestsPage: fetchPage }));

test('after a decision, a long list loads only two pages and loses no row', async () => {
  // One row per page. The third request is approved and disappears from the list of pending ones.
  let waiting = [1, 2, 3, 4, 5, 6, 7];
  fetchPage.mockImplementation(async (page: number) => ({
    requests: waiting.slice(page - 1, page).map((id) => ({ id, request_type: 'LeaveRequest' })),
    pagination: { next_page: page + 1 },
  }));
  const queryClient = new QueryClient();
  const queryKey = QueryKeys.requests.teamRequests({}, false);
  const pageParams = [1, 2, 3, 4, 5];
  const pages = await Promise.all(pageParams.map((page) => fetchPage(page)));
  queryClient.setQueryData<RequestPages>(queryKey, { pages, pageParams });
  const list = queryClient.getQueryCache().find({ queryKey });
  vi.spyOn(list as NonNullable<typeof list>, 'isActive').mockReturnValue(true);
  fetchPage.mockClear();

  waiting = waiting.filter((id) => id !== 3);
  await refreshRequestLists(queryClient, ({ id }) => id === 3);
  expect(fetchPage).toHaveBeenCalledTimes(2);
  const rows = getRequestRows(queryClient.getQueryData(queryKey));
  expect(rows.map(({ id }) => id).sort()).toEqual([1, 2, 4, 5, 6]);
});

const loan = (amount: number, file = 'https://files/1?signed=1') => ({
  id: 7,
  request_type: 'LoanRequest',
  request: { id: 70, amount, file },
});
const other = { id: 8, request_type: 'LoanRequest', request: { id: 80 } };

test.each([
  ['with another amount', false, 60, [[loan(50_000)]]],
  ['with the same amount and a newly signed file', true, 60, [[loan(12_000, 'https://f/2')]]],
  ['changed on the next page, after a new request', false, 60, [[other], [loan(50_000)]]],
  ['not at all, after a decision', true, 60, [[other], []]],
  ['with another amount, seconds after it was loaded', true, 5, [[loan(50_000)]]],
])('a row that the service returns %s: is it current? %s', async (_, isCurrent, age, pages) => {
  fetchPage.mockImplementation(async (page: number) => ({
    requests: pages[page - 1],
    pagination: { next_page: page < pages.length ? page + 1 : null },
  }));
  const queryClient = new QueryClient();
  queryClient.setQueryData<RequestPages>(
    QueryKeys.requests.teamRequests({}, false),
    { pages: [{ requests: [loan(12_000)], pagination: {} }], pageParams: [1] },
    { updatedAt: Date.now() - age * 1000 },
  );
  expect(await isRowCurrent(queryClient, loan(12_000))).toBe(isCurrent);
});

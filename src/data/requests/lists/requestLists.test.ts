import { QueryClient } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { QueryKeys } from '@/core/query/QueryKeys';
import { getActiveFiltersCount } from '@/utils/getActiveFiltersCount';
import { nameRow } from '../decidedNames';
import { RECENT } from '../isSameRecord';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { getRequestListQuery } from './getRequestListQuery';
import { combinePermittedEntities } from './permittedRequestEntities';
import { readRow } from './readRow';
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
  // Two rows per page. Decided requests disappear from the list of pending ones.
  let waiting = Array.from({ length: 14 }, (_, index) => index + 1);
  fetchPage.mockImplementation(async (page: number) => ({
    requests: waiting
      .slice(2 * page - 2, 2 * page)
      .map((id) => ({ id, request_type: 'LeaveRequest' })),
    pagination: { next_page: page + 1 },
  }));
  const queryClient = new QueryClient();
  const queryKey = QueryKeys.requests.teamRequests({}, false);
  const pageParams = [1, 2, 3, 4, 5];
  const pages = await Promise.all(pageParams.map((page) => fetchPage(page)));
  queryClient.setQueryData<RequestPages>(queryKey, { pages, pageParams });
  const list = queryClient.getQueryCache().find({ queryKey });
  vi.spyOn(list as NonNullable<typeof list>, 'isActive').mockReturnValue(true);

  const decide = async (decided: number) => {
    fetchPage.mockClear();
    waiting = waiting.filter((id) => id !== decided);
    await refreshRequestLists(queryClient, ({ id }) => id === decided);
    expect(fetchPage).toHaveBeenCalledTimes(2);
    const rows = getRequestRows(queryClient.getQueryData(queryKey));
    return rows.flatMap(({ id = 0 }) => id).sort((one, other) => one - other);
  };
  expect(await decide(3)).toEqual([1, 2, 4, 5, 6, 7, 8, 9, 10, 11]);
  // New requests move the others to the next page.
  waiting = [21, 22, ...waiting];
  expect(await decide(5)).toEqual([1, 2, 4, 6, 7, 8, 9, 10, 11]);
});

const report = (id: number, amount: number) => ({
  id,
  request_type: 'ExpenseReportRequest',
  request: { id: 10 * id, association_id: 7, amount },
});
const others = [1, 2].map((id) => ({ id, request_type: 'LoanRequest', request: { id } }));

test.each([
  ['another amount', 60, [others, [report(3, 50)]], 50],
  ['another amount, after new requests', 60, [others, others, [report(3, 50)]], 50],
  ['another amount, and was sent again', 60, [[report(9, 50)], others], 50],
  ['another amount, seconds after it was loaded', 5, [others, [report(3, 50)]], 12],
  ['been decided', 60, [others, others], undefined],
])('the amount of a row whose request has %s', async (_, age, answers, amount) => {
  fetchPage.mockImplementation(async (page: number) => ({ requests: answers[page - 1] }));
  const queryClient = new QueryClient();
  // Another page of the list was loaded just now.
  const pages = [
    { requests: others, pagination: {}, askedAt: Date.now() },
    { requests: [report(3, 12)], pagination: {}, askedAt: Date.now() - age * 1000 },
  ];
  const queryKey = QueryKeys.requests.teamRequests({}, false);
  queryClient.setQueryData<RequestPages>(queryKey, { pages, pageParams: [1, 2] });
  const isMeant = (row: RequestApprovalItem) => nameRow(row) === 'report 7';
  expect((await readRow(queryClient, isMeant, RECENT))?.request?.amount).toBe(amount);
});

/*
 * Checks how request lists build their parameters, keep their filters and stay complete while
 * requests move between pages. The first tests call the functions directly. The later ones replace
 * `fetchRequestsPage` with one shared mock, put pages straight into a query cache, and count the
 * calls to prove that no more pages are loaded than needed.
 */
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
/**
 * The name is present although its list is empty, so `getTypeFilter` doesn't add the default
 * kinds.
 */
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
  // Only the named parameters are compared. An expected `undefined` also passes when the query
  // lacks the parameter.
  for (const [name, value] of Object.entries(expected)) expect(query[name]).toEqual(value);
});

test('the chosen types are sent in the same order, whatever the order of choosing', () => {
  // The custom kind 8 is chosen but not among the options 9 and 10, so its flag is dropped.
  const values = getRequestsListFiltersDefaultValues([{ id: 9 }, { id: 10 }], [{ id: 3 }], {
    types: { system: { Letter: true, Leave: true }, custom: { 10: true, 9: true, 8: true } },
  });
  // `Leave` stands for two class names. Ids are sorted as strings, which puts "10" before "9".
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
  // Both search texts differ from the defaults, yet the state has to remain the same object, not
  // just an equal one.
  before.setFilters({ ...getDefaultRequestListFilters(), filtersSearch: 'loan', mySearch: 'x' });
  expect(useRequestFiltersStore.getState()).toBe(before);
});

test('an entity that has two of the permissions is offered once, at its first position', () => {
  const [a, b] = [{ id: 1 }, { id: 2 }];
  const entities = { view_employees_leave_requests: [a, b], view_employees_requests: [b] };
  // Entity 2 comes first because `view_employees_requests` leads the list of permissions, though
  // the answer names the leave permission first.
  expect(combinePermittedEntities(entities)).toEqual([b, a]);
});

/**
 * `vi.mock` is moved above the imports, so the mock function has to be created by `vi.hoisted` to
 * exist by then.
 */
const { fetchPage } = vi.hoisted(() => ({ fetchPage: vi.fn() }));
vi.mock('./fetchRequestsPage', () => ({ fetchRequestsPage: fetchPage }));

test('after a decision, a long list loads only two pages and loses no row', async () => {
  // Two rows per page. Decided requests disappear from the list of pending ones.
  let waiting = Array.from({ length: 14 }, (_, index) => index + 1);
  // Reads `waiting` at the time of each call, so later changes to it show up in the next page
  // requested.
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
  // The list has no observer. Without this it would count as inactive and be invalidated as a
  // whole instead of reloading two of its five pages.
  vi.spyOn(list as NonNullable<typeof list>, 'isActive').mockReturnValue(true);

  const decide = async (decided: number) => {
    fetchPage.mockClear();
    waiting = waiting.filter((id) => id !== decided);
    await refreshRequestLists(queryClient, ({ id }) => id === decided);
    // These are the page that had the decided request and the last page.
    expect(fetchPage).toHaveBeenCalledTimes(2);
    const rows = getRequestRows(queryClient.getQueryData(queryKey));
    return rows.flatMap(({ id = 0 }) => id).sort((one, other) => one - other);
  };
  // Page 2 returns 4 and 5, page 5 returns 10 and 11, and 9 stays from the old page 5. Had the
  // last page not been reloaded, 11 would be lost, because page 6 now begins with 12. Request 5 is
  // on pages 2 and 3 but appears once in the result.
  expect(await decide(3)).toEqual([1, 2, 4, 5, 6, 7, 8, 9, 10, 11]);
  // New requests move the others to the next page.
  waiting = [21, 22, ...waiting];
  // Page 2 now returns 1 and 2, and page 5 returns 9 and 10. Requests 4 and 11 remain only because
  // the old rows of reloaded pages are kept. 21 and 22 are missing, as the first page isn't
  // reloaded.
  expect(await decide(5)).toEqual([1, 2, 4, 6, 7, 8, 9, 10, 11]);
});

/**
 * The ids differ from report to report, but `association_id` stays 7, so a report that was sent
 * again has the same name as the old one.
 */
const report = (id: number, amount: number) => ({
  id,
  request_type: 'ExpenseReportRequest',
  request: { id: 10 * id, association_id: 7, amount },
});
const getLoans = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    id: first + index,
    request_type: 'LoanRequest',
    request: { id: first + index },
  }));

// `on` is the page where the service has the record, 0 for none. A correct first guess costs one
// call. Otherwise all pages are read from the first: a record on page 2 that was expected on page
// 3 takes 1 + 2 = 3 calls, and one that is nowhere takes 1 + 6 = 7.
test.each([
  { change: 'has changed', on: 3, calls: 1 },
  { change: 'has changed, after decisions on the first page', decided: 3, on: 2, calls: 1 },
  { change: 'has changed, after others have decided', on: 2, calls: 3 },
  { change: 'has changed, after many new requests', on: 5, calls: 6 },
  { change: 'was sent again', on: 1, record: report(999, 50), calls: 2 },
  { change: 'has changed seconds after it was loaded', age: 5, on: 3, amount: 12, calls: 0 },
  { change: 'was decided on', on: 0, amount: undefined, calls: 7 },
])('the newest record of a row on the third page, which $change', async (settings) => {
  const { decided = 0, age = 60, on, record = report(500, 50), calls } = settings;
  fetchPage.mockReset();
  fetchPage.mockImplementation(async (page: number) => ({
    requests: page === on ? [record] : [],
    pagination: { next_page: page < 6 ? page + 1 : null },
  }));
  const queryClient = new QueryClient();
  // The first page was loaded again just now.
  const pages = [
    { requests: getLoans(1 + decided, 20), pagination: {}, askedAt: Date.now() },
    { requests: getLoans(22, 40), leftOut: 1, pagination: {}, askedAt: 0 },
    { requests: [report(500, 12)], pagination: {}, askedAt: Date.now() - age * 1000 },
  ];
  const queryKey = QueryKeys.requests.teamRequests({}, false);
  queryClient.setQueryData<RequestPages>(queryKey, { pages, pageParams: [1, 2, 3] });
  const isMeant = (row: RequestApprovalItem) => nameRow(row) === 'report 7';
  const found = await readRow(queryClient, isMeant, RECENT);
  // The check is for the key, not the value, because `amount: undefined` means that no record may
  // be found, while a missing key means the new amount of 50.
  expect(found?.request?.amount).toBe('amount' in settings ? settings.amount : 50);
  expect(fetchPage).toHaveBeenCalledTimes(calls);
});

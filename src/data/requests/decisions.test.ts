/*
 * Checks that a decision stays visible in the list and in the details separately, until each holds
 * data requested after it. The cache is filled by hand, and nothing is fetched.
 */
import { QueryObserver } from '@tanstack/react-query';
import { afterEach, expect, test } from 'vitest';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { nameDetails, nameRow } from './decidedNames';
import { getDecision, keepDecision } from './decisions';

afterEach(() => queryClient.clear());

const listKey = QueryKeys.requests.teamRequests({}, true);
const detailsKey = QueryKeys.requests.details({ request_id: 9, employee_id: 7 });
/**
 * The row's own id is that of the approval, so the row and the details below both get the name
 * `approval 5`, not one made from request 9.
 */
const row = { id: 5, request_type: 'LeaveRequest', request: { id: 9 } };
const details = { id: 9, approval: { id: 5 } };

/**
 * Keeps the query active, since inactive ones are ignored when looking for old data. The infinite
 * stale time keeps the observer from loading the data again.
 */
const look = (queryKey: readonly unknown[]) =>
  new QueryObserver(queryClient, { queryKey, staleTime: Number.POSITIVE_INFINITY }).subscribe(
    () => {},
  );

test('a decision is shown in each place until that place has loaded the new record', () => {
  const before = Date.now() - 1000;
  const keepList = (askedAt: number) =>
    queryClient.setQueryData(listKey, { pages: [{ requests: [row], askedAt }], pageParams: [1] });
  keepList(before);
  queryClient.setQueryData(detailsKey, details, { updatedAt: before });
  const leave = [look(listKey), look(detailsKey)];

  const name = nameRow(row);
  expect(nameDetails(details)).toBe(name);
  expect(getDecision(name, 'list')).toBeUndefined();
  keepDecision(name, 'approved');
  expect([getDecision(name, 'list'), getDecision(name, 'details')]).toEqual([
    'approved',
    'approved',
  ]);

  // Another page was loaded since, but this row is still the old one.
  keepList(before);
  expect(getDecision(name, 'list')).toBe('approved');
  keepList(Date.now());
  expect(getDecision(name, 'list')).toBeUndefined();
  // The details still date from `before`, so the reloaded list doesn't end the decision here.
  expect(getDecision(name, 'details')).toBe('approved');
  for (const end of leave) end();
});

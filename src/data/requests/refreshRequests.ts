import type { QueryKey } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import type { AppDispatch } from '@/core/store/AppState';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { type DecidedName, nameRow } from './decidedNames';
import { refreshRequestLists, restartRequestLists } from './lists/refreshRequestLists';

/**
 * Reads again what a changed request touches: the count of those that wait, balances, the calendar,
 * profiles and their papers, every list and the details of all requests, which may name it (leaves do
 * where they overlap, and once their end was filed). A new one stands at the top of the lists, which begin anew for it.
 */
export function refreshRequests(dispatch: AppDispatch, changed: 'new' | DecidedName): void {
  const refresh = (queryKey: QueryKey) => void queryClient.invalidateQueries({ queryKey });
  void dispatch(getRequestsStatistics());
  refresh(QueryKeys.leaves.all());
  refresh(QueryKeys.attendance.all());
  refresh(QueryKeys.employee.all());
  refresh(QueryKeys.requests.details());
  if (changed === 'new') return void restartRequestLists(queryClient);
  void refreshRequestLists(queryClient, (row) => nameRow(row) === changed);
}

import type { QueryKey } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import type { AppDispatch } from '@/core/store/AppState';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { type DecidedName, nameRow } from './decidedNames';
import { refreshRequestLists, restartRequestLists } from './lists/refreshRequestLists';

/**
 * Reloads everything that a changed request affects: the number of pending requests, balances, the
 * calendar, profiles with their documents, all lists, and the details of all requests, because
 * others may refer to it (overlapping leaves, or the return from a leave). For a new request, lists
 * start again at their top, where it appears.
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

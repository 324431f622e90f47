import type { QueryKey } from '@tanstack/react-query';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import type { AppDispatch } from '@/core/store/AppState';
import { getRequestsStatistics } from '../attendance/attendanceRequestActions';
import { type DecidedName, nameRow } from './decidedNames';
import { refreshRequestLists, restartRequestLists } from './lists/refreshRequestLists';

/** The one that changed, and what its details are kept under. */
export type ChangedRequest = { name: DecidedName; details: QueryKey };

/**
 * Reads again what a changed request touches: the count of those that wait, balances, the calendar,
 * its details and every list. A new one stands at the top of the lists, which begin anew for it.
 */
export function refreshRequests(dispatch: AppDispatch, changed: 'new' | ChangedRequest): void {
  const refresh = (queryKey: QueryKey) => void queryClient.invalidateQueries({ queryKey });
  void dispatch(getRequestsStatistics());
  refresh(QueryKeys.leaves.all());
  refresh(QueryKeys.attendance.all());
  if (changed === 'new') return void restartRequestLists(queryClient);
  refresh(changed.details);
  void refreshRequestLists(queryClient, (row) => nameRow(row) === changed.name);
}

import { useNavigation, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { endStay } from '@/core/query/useStay';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';
import { restartRequestLists } from '@/data/requests/lists/refreshRequestLists';

type Params = { resetRequests?: boolean; params?: { resetRequests?: boolean } };

/**
 * Reloads the lists from their first page, and the counts of pending requests, each time that
 * another screen sets the route parameter `resetRequests`.
 */
export function useRequestsReset(queryKey: readonly string[]): void {
  const { params = {} } = useRoute() as { params?: Params };
  const { setParams } = useNavigation<{ setParams: (params: Params) => void }>();
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const isAsked = params.resetRequests === true || params.params?.resetRequests === true;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new wish counts.
  useEffect(() => {
    if (!isAsked) return;
    setParams({ resetRequests: false, ...(params.params && { params: { resetRequests: false } }) });
    endStay();
    // After a decision, the lists are already being reloaded.
    if (queryClient.isFetching({ queryKey }) > 0) return;
    void restartRequestLists(queryClient, queryKey);
    void dispatch(getRequestsStatistics());
  }, [isAsked]);
}

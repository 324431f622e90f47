import { useNavigation, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';
import { restartRequestLists } from '@/data/requests/lists/refreshRequestLists';

type Params = { resetRequests?: boolean; params?: { resetRequests?: boolean } };

/**
 * Begins lists anew when another screen asks for it through the route, once for each time, and with
 * them the count of what waits there.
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
    // After a decision all that is on its way already.
    if (queryClient.isFetching({ queryKey }) > 0) return;
    void restartRequestLists(queryClient, queryKey);
    void dispatch(getRequestsStatistics());
  }, [isAsked]);
}

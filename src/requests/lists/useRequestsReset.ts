import { useNavigation, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { restartLists } from '@/core/query/pages';
import { endStay } from '@/core/query/useStay';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';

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
    // After a new request, everything is already being reloaded. Otherwise only home's cards may be,
    // and the lists have to follow.
    const shown = queryClient.getQueryCache().findAll({ queryKey, type: 'active' });
    const isReloaded = shown.length > 0 && shown.every(({ state }) => state.fetchStatus !== 'idle');
    if (!isReloaded) void dispatch(getRequestsStatistics());
    void restartLists(queryClient, queryKey, 'idle');
  }, [isAsked]);
}

import { AHEAD } from '@/core/query/ahead';
import { queryClient } from '@/core/query/queryClient';
import {
  getTabFilters,
  useRequestFiltersStore,
} from '@/data/requests/lists/useRequestFiltersStore';
import { getRequestListOptions } from '@/data/requests/lists/useRequestsInfiniteQuery';

/** Loads the first rows of the list that the requests tab will show. */
export default function prefetchRequests(): Promise<void> {
  const filters = useRequestFiltersStore.getState();
  const isTeam = filters.activeTab === 'team';
  const options = getRequestListOptions(getTabFilters(filters, isTeam), { isTeam });
  return queryClient.prefetchInfiniteQuery({ ...options, ...AHEAD });
}

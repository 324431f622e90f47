import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { findListedRequest } from '@/data/requests/lists/findListedRequest';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { getRequestAssociationId } from '@/data/spend/requestAssociation';
import { useOpenRequest } from './OpenRequestContext';

type Load = { isLoading: boolean; isFetchedAfterMount: boolean };

/** False for another attempt after an error: what is on screen then stays there. */
export const isFirstLoad = ({ isLoading, isFetchedAfterMount }: Load) =>
  isLoading && !isFetchedAfterMount;

/**
 * Returns the pay run that the open request is about. Only lists contain its id, amount and date:
 * if the request wasn't opened from a list, they are looked up in one. With `isRowRead`, they are
 * looked up in any case, because people decide on the amount, and the opened row may be old.
 */
export function usePayrun({ isRowRead = false } = {}) {
  const { details, openedWith } = useOpenRequest();
  const userId = useCurrentUser((user) => user?.id);
  const opened = openedWith?.request;
  // A notification contains only the request and, at best, the id of the pay run.
  const isRow = opened?.sequential_id !== undefined && opened.association_id !== undefined;
  const lookup = useQuery({
    queryKey: QueryKeys.requests.listed(details.id),
    queryFn: () => findListedRequest(details, { isTeam: details.employee?.id !== userId }),
    staleTime: ALWAYS_STALE,
    enabled: isRowRead || !isRow,
  });
  const { payrun_amount, fund_date, association_id } = lookup.data ?? (isRow ? opened : {});
  return {
    id: getRequestAssociationId(openedWith) ?? association_id ?? undefined,
    payrun_amount,
    fund_date,
    lookup,
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { HALF_AN_HOUR } from './freshness';
import { useVisits } from './visits';

type Rows = { dataUpdatedAt: number; isFetching: boolean; isFetchingNextPage?: boolean };

/**
 * For lists whose rows have buttons: when a visit finds the rows older than `freshFor`,
 * placeholders are shown until they are reloaded. Otherwise a new row could move another one while
 * somebody presses it.
 */
export function useRenewedRows<Query extends Rows>(
  query: Query,
  hasButtons: boolean,
  freshFor = HALF_AN_HOUR,
) {
  const { dataUpdatedAt, isFetching, isFetchingNextPage } = query;
  const visits = useVisits();
  const [outdated, setOutdated] = useState(0);
  const look = useEffectEvent(() => {
    setOutdated(Date.now() - dataUpdatedAt > freshFor ? dataUpdatedAt : 0);
  });
  useEffect(() => {
    if (visits > 0) look();
  }, [visits]);
  const isRenewed = isFetching && !isFetchingNextPage && outdated > 0 && outdated === dataUpdatedAt;
  return hasButtons && isRenewed
    ? { ...query, isLoading: true, hasNextPage: false, data: undefined }
    : query;
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTodayDate } from '../clock/todayDateClock';
import { HALF_AN_HOUR } from './freshness';

type PagedRows = { dataUpdatedAt: number; isFetching: boolean; isFetchingNextPage: boolean };

/**
 * For rows with buttons: when a visit finds them outdated, they count as missing until they have been read
 * again. A row that comes late would move another one under the finger.
 */
export function useRenewedRows<Query extends PagedRows>(query: Query, hasButtons: boolean) {
  const { dataUpdatedAt, isFetching, isFetchingNextPage } = query;
  const isVisited = useIsFocused();
  const today = useTodayDate();
  const [outdated, setOutdated] = useState(0);
  const look = useEffectEvent(() => {
    setOutdated(Date.now() - dataUpdatedAt > HALF_AN_HOUR ? dataUpdatedAt : 0);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day counts as a visit.
  useEffect(() => {
    if (isVisited) look();
  }, [isVisited, today]);
  const isRenewed = isFetching && !isFetchingNextPage && outdated > 0 && outdated === dataUpdatedAt;
  return hasButtons && isRenewed
    ? { ...query, isLoading: true, hasNextPage: false, data: undefined }
    : query;
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTodayDate } from '../clock/todayDateClock';
import { HALF_AN_HOUR } from './freshness';

type Rows = { dataUpdatedAt: number; isFetching: boolean };

/**
 * For rows with buttons: whether a visit has found them outdated, and they are being read again. Until
 * then placeholders stand there, since a row that comes late would move another one under the finger.
 */
export function useRenewedRows({ dataUpdatedAt, isFetching }: Rows): boolean {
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
  return isFetching && outdated > 0 && outdated === dataUpdatedAt;
}

import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { QueryKeys } from '@/core/query/QueryKeys';
import { endAwaiting, recallPunch, useAwaitedPunchStore } from './awaitedPunch';
import { hasNewPunch, INTERVAL } from './findPunch';
import { usePunchRestrictionQuery } from './punchRestrictionApi';

/**
 * For so many milliseconds the result stays readable, and a hasty second press can't hit the next
 * button.
 */
export const REST_TIME = 1500;

/**
 * After a punch, reloads the day's records until they differ from those before it. Until then,
 * screens would offer the same punch again, and the service would take it for punching out. The
 * punch counts as awaited for a moment even when the records are there at once.
 */
export function useAwaitedPunch() {
  const queryClient = useQueryClient();
  const [recalled] = useState(recallPunch);
  const current = useAwaitedPunchStore(({ punch }) => punch);
  const punch = current === undefined ? recalled : current;
  useEffect(() => {
    if (current === undefined) useAwaitedPunchStore.setState({ punch: recalled });
  }, [current, recalled]);

  const records = usePunchRestrictionQuery(punch?.day).data?.shift_records;
  // The records from before the punch may still be loading after a new start.
  const isWaiting = !!punch?.before && !(records && hasNewPunch(records, punch.before));
  const isResting = useAwaitedPunchStore(({ isFresh }) => isFresh);

  useEffect(() => {
    if (!isResting) return undefined;
    const rest = () => useAwaitedPunchStore.setState({ isFresh: false });
    const timer = setTimeout(rest, REST_TIME);
    return () => clearTimeout(timer);
  }, [isResting]);

  const isOver = !!punch && !isWaiting && !isResting;
  useEffect(() => {
    if (isOver) endAwaiting();
  }, [isOver]);

  const end = punch?.end ?? 0;
  useEffect(() => {
    if (!isWaiting) return undefined;
    const queryKey = QueryKeys.location.punchRestriction();
    const asking = setInterval(() => void queryClient.invalidateQueries({ queryKey }), INTERVAL);
    const timer = setTimeout(endAwaiting, end - Date.now());
    return () => {
      clearInterval(asking);
      clearTimeout(timer);
    };
  }, [isWaiting, end, queryClient]);

  const awaited = isWaiting || isResting ? punch : undefined;
  return {
    /** The punch that the service has accepted and the day's records don't show yet. */
    counted: awaited?.isAccepted ? awaited.action : undefined,
    /** The punch that was sent before the client was closed, and to which no response came. */
    unanswered: awaited && !awaited.isAccepted ? awaited.action : undefined,
  };
}

import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { QueryKeys } from '@/core/query/QueryKeys';
import { INTERVAL, LONGEST_WAIT } from '@/data/punch/findPunch';

/** Long enough to read what happened, and to keep a hasty second press from the next button. */
const REST_TIME = 1500;

type Wait<Reason> = { reason: Reason; before: unknown; isRested: boolean };

/**
 * Asks for the day's records until they differ from those before a punch. Meanwhile the card would offer
 * the same punch again, and the service would take it for the way out. However fast they come, the punch
 * stands for a moment.
 */
export function useAwaitedRecords<Reason>(records: unknown) {
  const queryClient = useQueryClient();
  const [wait, setWait] = useState<Wait<Reason>>();
  // Records that arrive unchanged keep their identity.
  const isWaiting = wait !== undefined && wait.before === records;
  const isResting = wait !== undefined && !wait.isRested;

  useEffect(() => {
    if (!isResting) return undefined;
    const end = () => setWait((one) => one && { ...one, isRested: true });
    const timer = setTimeout(end, REST_TIME);
    return () => clearTimeout(timer);
  }, [isResting]);

  useEffect(() => {
    if (!isWaiting) return undefined;
    const queryKey = QueryKeys.location.punchRestriction();
    const asking = setInterval(() => void queryClient.invalidateQueries({ queryKey }), INTERVAL);
    const end = setTimeout(() => setWait(undefined), LONGEST_WAIT);
    return () => {
      clearInterval(asking);
      clearTimeout(end);
    };
  }, [isWaiting, queryClient]);

  return {
    start: (reason: Reason, before: unknown) => setWait({ reason, before, isRested: false }),
    reason: isWaiting || isResting ? wait.reason : undefined,
  };
}

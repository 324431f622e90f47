import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { QueryKeys } from '@/core/query/QueryKeys';

/** The service may take so long to show a punch. */
const LONGEST_WAIT = 40_000;
const INTERVAL = 5000;

/**
 * Asks for the day's records until they differ from those before a punch. Meanwhile the card would offer
 * the same punch again, and the service would take it for the way out.
 */
export function useAwaitedRecords<Reason>(records: unknown) {
  const queryClient = useQueryClient();
  const [wait, setWait] = useState<{ reason: Reason; before: unknown }>();
  // Records that arrive unchanged keep their identity.
  const isWaiting = wait !== undefined && wait.before === records;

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
    start: (reason: Reason, before: unknown) => setWait({ reason, before }),
    reason: isWaiting ? wait.reason : undefined,
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { useVisits } from './visits';

type Asked = {
  isError: boolean;
  isFetching: boolean;
  refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>;
};

/**
 * For a record on which somebody decides, shown by a query that is always stale: others may have changed it
 * since the last visit. `isAwaited` holds from each visit until the service has answered to it, and after a
 * failure until a later answer; then it `hasFailed`, and people may ask for it again.
 */
export function useVisitAnswer(query: Asked, recordId?: string | number) {
  const visit = `${useVisits()} ${recordId}`;
  const [answered, setAnswered] = useState<string>();
  const wait = useEffectEvent(async (asked: string) => {
    // The visit itself has begun to ask.
    await query.refetch({ cancelRefetch: false });
    setAnswered(asked);
  });
  useEffect(() => {
    void wait(visit);
  }, [visit]);
  return {
    isAwaited: answered !== visit || query.isError,
    hasFailed: query.isError && !query.isFetching,
  };
}

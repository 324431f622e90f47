import { useEffect, useEffectEvent, useState } from 'react';
import { useVisits } from './visits';

type Asked = {
  isError: boolean;
  isFetching: boolean;
  refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>;
};

/**
 * For a record on which somebody decides, since others may have changed it after the last visit.
 * Its query needs `staleTime: ALWAYS_STALE`. `isAwaited` is true from the start of each visit until
 * fresh data is there. After an error it stays true, and `hasFailed` says that a retry button is
 * needed.
 */
export function useVisitAnswer(query: Asked, recordId?: string | number) {
  const visit = `${useVisits()} ${recordId}`;
  const [answered, setAnswered] = useState<string>();
  const wait = useEffectEvent(async (asked: string) => {
    // The visit has already started this request.
    await query.refetch({ cancelRefetch: false });
    setAnswered(asked);
  });
  useEffect(() => {
    void wait(visit);
  }, [visit]);
  return {
    /** Identifies the visit and the record. */
    visit,
    isAwaited: answered !== visit || query.isError,
    hasFailed: query.isError && !query.isFetching,
  };
}

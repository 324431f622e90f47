import { createContext, useContext, useEffect, useState } from 'react';
import type { SectionQuery } from './SectionFailure';

/** Which time home is seen, or read anew by who looks at it: then its sections may change their places. */
export const HomeVisitContext = createContext(0);

/** Whether a section above may still come or go, and take along what lies below it. */
export const AwaitedAboveContext = createContext(false);

/** On a line that is so slow, what lies below isn't kept waiting any longer. */
const LONGEST_WAIT = 5000;
/** So soon after a visit has begun, what is outdated is being read again. */
const FIRST_MOMENT = 250;

/**
 * Whether a section has its room. Once what lies below can be pressed, that stays until the next visit:
 * a section that comes or goes would put another card under the finger.
 */
export function useSectionRoom(query: SectionQuery, isEmpty: boolean) {
  const visit = useContext(HomeVisitContext);
  const [settled, setSettled] = useState<{ visit: number; hasRoom: boolean }>();
  const isSettled = settled?.visit === visit;
  const isAwaited = !isSettled && isEmpty && query.isFetching;
  const hasRoom = isSettled ? settled.hasRoom : !isEmpty || query.isLoading || query.isError;

  useEffect(() => {
    if (isSettled) return undefined;
    const settle = () => setSettled({ visit, hasRoom });
    const timer = setTimeout(settle, isAwaited ? LONGEST_WAIT : FIRST_MOMENT);
    return () => clearTimeout(timer);
  }, [isSettled, isAwaited, visit, hasRoom]);

  return { hasRoom, isAwaited };
}

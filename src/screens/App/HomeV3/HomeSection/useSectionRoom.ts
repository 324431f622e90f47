import { createContext, useContext, useEffect, useState } from 'react';
import type { SectionQuery } from './SectionFailure';

/** Counts how often home was left, seen again or pulled to refresh: only then may its sections come and go. */
export const HomeVisitContext = createContext(0);

/** Whether a section above still waits for its answer: if that is empty, everything below moves up. */
export const AwaitedAboveContext = createContext(false);

/** After so long, what lies below is shown without waiting for the section. */
const LONGEST_WAIT = 5000;
/** Outdated answers begin to be read again within this time after the screen is seen. */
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

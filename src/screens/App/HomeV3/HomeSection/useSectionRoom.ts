import { createContext, useContext, useEffect, useState } from 'react';
import type { SectionQuery } from './SectionFailure';

/**
 * Counts the visits to home and its refreshes by hand. Sections may appear or disappear only when
 * this changes.
 */
export const HomeVisitContext = createContext(0);

/** Whether a section above may still appear or disappear, which would move everything below it. */
export const AwaitedAboveContext = createContext(false);

/**
 * Milliseconds. On a slow connection, the sections below are shown after this time even if this one
 * is still loading.
 */
const LONGEST_WAIT = 5000;
/** Milliseconds after the start of a visit in which stale queries start to load again. */
const FIRST_MOMENT = 250;

/**
 * Whether to show a section. Once the sections below it can be pressed, this doesn't change until
 * the next visit: a section that appears or disappears would move another card under the finger.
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

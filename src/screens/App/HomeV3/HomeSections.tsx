import { useDeferredValue, useState } from 'react';
import { HomeListsSections } from './HomeListsSections';
import { HomePullsContext } from './HomeSection/useIsPulled';
import { HomeVisitContext } from './HomeSection/useSectionRoom';
import { InboxSection } from './InboxSection/InboxSection';
import { useIsTrackerActive } from './TimeTracker/useIsTrackerActive';

/**
 * Counts how often home has been left or returned to. Whatever would move other content changes
 * only at these moments, when nobody is looking.
 */
function useTurns(isSeen: boolean): number {
  const [last, setLast] = useState({ isSeen, count: 0 });
  if (last.isSeen !== isSeen) setLast({ isSeen, count: last.count + 1 });
  return last.count;
}

/**
 * The sections at the bottom of home. They are rendered after the top of the screen, and not while
 * another tab is open, which they would slow down.
 */
export function HomeSections({ pulls }: { pulls: number }) {
  const isSeen = useIsTrackerActive();
  const turns = useTurns(isSeen);
  const isDue = useDeferredValue(isSeen, false);
  const [isShown, setIsShown] = useState(false);
  if (isDue && !isShown) setIsShown(true);
  if (!isShown) return null;
  return (
    <HomeVisitContext value={turns + pulls}>
      <HomePullsContext value={pulls}>
        <InboxSection>
          <HomeListsSections />
        </InboxSection>
      </HomePullsContext>
    </HomeVisitContext>
  );
}

import { useDeferredValue, useState } from 'react';
import { HomeListsSections } from './HomeListsSections';
import { HomeVisitContext } from './HomeSection/useSectionRoom';
import { InboxSection } from './InboxSection/InboxSection';
import { useIsTrackerActive } from './TimeTracker/useIsTrackerActive';

/** Counts each time the screen is left or seen again. */
function useTurns(isSeen: boolean): number {
  const [last, setLast] = useState({ isSeen, count: 0 });
  if (last.isSeen !== isSeen) setLast({ isSeen, count: last.count + 1 });
  return last.count;
}

/**
 * What lies below the fold. It waits until the first screen stands, and for as long as another tab is
 * looked at, which would be drawn after it.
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
      <InboxSection>
        <HomeListsSections />
      </InboxSection>
    </HomeVisitContext>
  );
}

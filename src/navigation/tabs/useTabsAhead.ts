import { startTransition, useEffect, useState } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { getGeneration } from '../generations/useGeneration';

/**
 * Loads the tabs that most people open. Returns the names of those to render before they are
 * pressed, so that a press shows them at once.
 */
export function useTabsAhead(): readonly string[] {
  const [ahead, setAhead] = useState<readonly string[]>([]);
  useEffect(() => {
    const { tabs } = getGeneration();
    return preloadWhenIdle([
      // Only loaded, not rendered: the days of its calendar would take 1.5 MB of memory.
      tabs.AttendanceScreen(),
      tabs.RequestsTabsScreen(),
      // As a transition, so that a press is handled first.
      { preload: async () => startTransition(() => setAhead(['RequestsTabsScreen'])) },
    ]);
  }, []);
  return ahead;
}

import { startTransition, useEffect, useState } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { getGeneration } from '../generations/useGeneration';

/**
 * Fetches the tabs that most visits open, and names those to draw before they are pressed: a press then
 * has only to show them.
 */
export function useTabsAhead(): readonly string[] {
  const [ahead, setAhead] = useState<readonly string[]>([]);
  useEffect(() => {
    const { tabs } = getGeneration();
    return preloadWhenIdle([
      // Not drawn as well: the days of its month would take 1.5 MB.
      tabs.AttendanceScreen(),
      tabs.RequestsTabsScreen(),
      // A press meanwhile comes first.
      { preload: async () => startTransition(() => setAhead(['RequestsTabsScreen'])) },
    ]);
  }, []);
  return ahead;
}

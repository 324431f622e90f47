import { startTransition, useEffect, useState } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { getGeneration } from '../generations/useGeneration';

/** Without the spend tab, which not everybody has. */
const EVERYDAY_TABS = ['AttendanceScreen', 'RequestsTabsScreen'] as const;

/** The tabs that most visits open, once they are fetched: drawn ahead, a press has only to show them. */
export function useTabsAhead(): readonly string[] {
  const [ahead, setAhead] = useState<readonly string[]>([]);
  useEffect(() => {
    const { tabs } = getGeneration();
    return preloadWhenIdle([
      ...EVERYDAY_TABS.map((name) => tabs[name]()),
      ...EVERYDAY_TABS.map((name) => ({
        // A press meanwhile comes first.
        preload: async () => startTransition(() => setAhead((others) => [...others, name])),
      })),
    ]);
  }, []);
  return ahead;
}

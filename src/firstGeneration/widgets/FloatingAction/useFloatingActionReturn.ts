import { useEffect } from 'react';
import { showFloatingAction } from './useFloatingActionStore';

/** Whoever turns to another list finds the button in sight: a short one can't be scrolled to bring it back. */
export function useFloatingActionReturn(list: string | number | undefined): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list counts as a new beginning.
  useEffect(showFloatingAction, [list]);
}

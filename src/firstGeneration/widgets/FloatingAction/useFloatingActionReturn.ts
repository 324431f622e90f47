import { useEffect } from 'react';
import { showFloatingAction } from './useFloatingActionStore';

/**
 * Shows the floating button whenever another list is opened, because a short list can't be scrolled
 * to bring the button back.
 */
export function useFloatingActionReturn(list: string | number | undefined): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each opened list
  useEffect(showFloatingAction, [list]);
}

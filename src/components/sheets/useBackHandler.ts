import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { lifecycle } from '@/platform/lifecycle';

let active = 0;

/** Whether a sheet or another listener of the back button is open. */
export const isAnythingOpen = () => active > 0;

/**
 * Calls `handler` when the device's back button (Escape in a browser) is pressed while `isActive`.
 * The handler returns true when it has handled the press; otherwise the next handler is called. The
 * one that became active last comes first. While another screen covers the caller's, the press is
 * meant for that screen, and the handler isn't called.
 */
export function useBackHandler(handler: () => boolean, isActive = true): void {
  const navigation = use(NavigationContext);
  const onBack = useEffectEvent(() => navigation?.isFocused() !== false && handler());
  useEffect(() => {
    if (!isActive) return undefined;
    active += 1;
    const stop = lifecycle.onBackPress(() => onBack());
    return () => {
      active -= 1;
      stop();
    };
  }, [isActive]);
}

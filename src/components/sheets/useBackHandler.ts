import { useEffect, useEffectEvent } from 'react';
import { lifecycle } from '@/platform/lifecycle';

let active = 0;

/** Whether a sheet, or whatever else wants to hear the back press, is open. */
export const isAnythingOpen = () => active > 0;

/**
 * Hears the device's back press (Escape in a browser) while `isActive`. The handler answers true
 * when it has dealt with the press; otherwise the press goes on to what lies below. What became
 * active last is asked first.
 */
export function useBackHandler(handler: () => boolean, isActive = true): void {
  const onBack = useEffectEvent(handler);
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

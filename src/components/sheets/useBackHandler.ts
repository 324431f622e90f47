import { useEffect, useEffectEvent } from 'react';
import { lifecycle } from '@/platform/lifecycle';

/**
 * Hears the device's back press (Escape in a browser) while `isActive`. The handler answers true
 * when it has dealt with the press; otherwise the press goes on to what lies below. What became
 * active last is asked first.
 */
export function useBackHandler(handler: () => boolean, isActive = true): void {
  const onBack = useEffectEvent(handler);
  useEffect(() => (isActive ? lifecycle.onBackPress(() => onBack()) : undefined), [isActive]);
}

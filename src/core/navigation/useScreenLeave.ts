import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Calls `onLeave` while `isActive` when another screen covers this one, which a pressed push
 * message can do at any time. Never called for a component outside all screens.
 */
export function useScreenLeave(onLeave: () => void, isActive: boolean): void {
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(onLeave);
  useEffect(
    () => (isActive ? navigation?.addListener('blur', () => leave()) : undefined),
    [navigation, isActive],
  );
}

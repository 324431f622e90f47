import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Hears, while `isActive`, that another screen takes the place of the one around: a pressed push
 * message can open one at any time. What stands outside all screens hears nothing.
 */
export function useScreenLeave(onLeave: () => void, isActive: boolean): void {
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(onLeave);
  useEffect(
    () => (isActive ? navigation?.addListener('blur', () => leave()) : undefined),
    [navigation, isActive],
  );
}

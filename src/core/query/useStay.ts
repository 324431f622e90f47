import {
  NavigationContext,
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { Signal } from '@/platform/shared/Signal';
import { navigationRef } from '../navigation/navigationRef';

type State = Readonly<NavigationState | PartialState<NavigationState>>;

/** Whether all tabs that contain a screen are selected, whatever was opened above them. */
function isSelected({ type, index = 0, routes }: State, key: string): boolean {
  const open = type === 'tab' ? routes.slice(index, index + 1) : routes;
  return open.some((route) => route.key === key || (route.state && isSelected(route.state, key)));
}

const stayEnds = new Signal();

/**
 * Ends the stay at the screen in front: it was pulled down and has loaded its data again, or has to
 * show a new record.
 */
export const endStay = (): void => stayEnds.emit();

/**
 * Somebody stays at a screen until they select another tab or pull the screen down. Opening
 * something above it doesn't end the stay. `onEnd` is called at its end. The returned function tells
 * whether the screen's tabs are selected.
 */
export function useStay(onEnd: () => void): () => boolean {
  const navigation = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;
  const end = useEffectEvent(onEnd);
  const isThere = () => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return !state || !key || isSelected(state, key);
  };
  const endIfLeft = useEffectEvent(() => {
    if (!isThere()) end();
  });
  useEffect(() => {
    const stopEnds = stayEnds.add(() => {
      if (navigation?.isFocused() ?? true) end();
    });
    const stopMoves = navigationRef.addListener('state', () => endIfLeft());
    return () => {
      stopEnds();
      stopMoves();
    };
  }, [navigation]);
  return isThere;
}

import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';

/** A movement of fewer points may still be a press. */
const STARTS_AT = 6;
const FAR_ENOUGH = 48;

type Offset = { x: number; y: number };

/**
 * Lets a view be swiped sideways or over the given edge of the screen. `onSwipedAway` is called
 * when it was moved far enough. Only the function of the first render is used.
 */
export function useSwipeAway(edge: 'top' | 'bottom', onSwipedAway: () => void) {
  const [offset, setOffset] = useState<Offset | null>(null);
  const [{ panHandlers }] = useState(() => {
    const getOffset = ({ dx, dy }: PanResponderGestureState): Offset => ({
      x: dx,
      y: edge === 'top' ? Math.min(dy, 0) : Math.max(dy, 0),
    });
    const getDistance = (gesture: PanResponderGestureState) => {
      const { x, y } = getOffset(gesture);
      return Math.hypot(x, y);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, gesture) => getDistance(gesture) > STARTS_AT,
      onPanResponderMove: (_, gesture) => setOffset(getOffset(gesture)),
      onPanResponderRelease: (_, gesture) => {
        if (getDistance(gesture) > FAR_ENOUGH) onSwipedAway();
        else setOffset(null);
      },
      onPanResponderTerminate: () => setOffset(null),
    });
  });
  return { offset, panHandlers };
}

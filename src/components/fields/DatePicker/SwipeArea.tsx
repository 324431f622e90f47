import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { direction } from '@/platform/direction';

/** Longer than the distance that a finger can slip while pressing a button. */
const FAR_ENOUGH = 90;

type Props = { onTurn: (by: 1 | -1) => void; children: ReactNode };

const getPlace = ({ nativeEvent }: GestureResponderEvent) => {
  const [touch] = nativeEvent.changedTouches;
  return { x: touch?.pageX ?? 0, y: touch?.pageY ?? 0 };
};

/** Calls `onTurn` after a horizontal swipe; the page doesn't move with the finger. */
export function SwipeArea({ onTurn, children }: Props) {
  const start = useRef({ x: 0, y: 0 });
  return (
    <View
      onTouchStart={(event) => {
        start.current = getPlace(event);
      }}
      onTouchEnd={(event) => {
        const end = getPlace(event);
        const across = end.x - start.current.x;
        const isLevel = Math.abs(across) > 2 * Math.abs(end.y - start.current.y);
        if (isLevel && Math.abs(across) > FAR_ENOUGH) {
          onTurn(across > 0 === direction.isRTL ? 1 : -1);
        }
      }}
    >
      {children}
    </View>
  );
}

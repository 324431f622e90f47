import { Pressable as Area, type PressableProps, View, type ViewStyle } from 'react-native';
import type { PressableArea } from './contract';

/** What a finger needs, in points. */
const FINGER = 44;

/** The wider of the room that was asked for and half of what is missing to a finger's size. */
const getInset = (room = 0) => `min(${-room}px, calc(50% - ${FINGER / 2}px))`;

function getRoom(hitSlop: PressableProps['hitSlop']): ViewStyle {
  const { top, bottom, left, right } =
    typeof hitSlop === 'number'
      ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop }
      : (hitSlop ?? {});
  return {
    position: 'absolute',
    top: getInset(top),
    bottom: getInset(bottom),
    left: getInset(left),
    right: getInset(right),
  } as unknown as ViewStyle;
}

/** The library knows no `hitSlop`: the room around the area is drawn, below what the area holds. */
export const Pressable: PressableArea = ({ hitSlop, children, ...others }) => (
  <Area {...others}>
    {(state) => (
      <>
        <View aria-hidden style={getRoom(hitSlop)} />
        {typeof children === 'function' ? children(state) : children}
      </>
    )}
  </Area>
);

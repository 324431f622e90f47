import { Pressable as Area, View, type ViewStyle } from 'react-native';
import type { PressableArea } from './contract';

/** Half of what is missing to the 44 points that a finger needs. More would cover what lies beside. */
const room = { position: 'absolute', inset: 'min(0px, 50% - 22px)' } as unknown as ViewStyle;

/** The library waits 50 ms in case somebody scrolls; a quick tap would be over before it showed. */
const atOnce: object = { delayPressIn: 0 };

/** The library knows no `hitSlop`: small areas draw the room around them, below what they hold. */
export const Pressable: PressableArea = ({ hitSlop: _phoneOnly, children, ...others }) => (
  <Area {...atOnce} {...others}>
    {(state) => (
      <>
        <View aria-hidden style={room} />
        {typeof children === 'function' ? children(state) : children}
      </>
    )}
  </Area>
);

import { Pressable as Area, View, type ViewStyle } from 'react-native';
import type { PressableArea } from './contract';

/**
 * Extends the area on each side until it measures the 44 points that a finger needs. More would
 * cover neighbouring controls.
 */
const room = { position: 'absolute', inset: 'min(0px, 50% - 22px)' } as unknown as ViewStyle;

/**
 * The library delays the pressed state by 50 ms in case the touch becomes a scroll; a quick tap
 * would never show it.
 */
const atOnce: object = { delayPressIn: 0 };

/** The library ignores `hitSlop`, so small areas get a transparent margin behind their content. */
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

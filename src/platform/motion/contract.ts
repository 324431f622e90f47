import type { ComponentType } from 'react';
import type { ImageProps, PressableProps, StyleProp, ViewProps, ViewStyle } from 'react-native';

export type Pulse = {
  /** The background of everything that pulses. */
  style: StyleProp<ViewStyle>;
  start: () => void;
  /** Synchronises a newly mounted view with those that pulse already. */
  join: () => void;
  stop: () => void;
};

/** The two inner points of a Bézier curve from 0|0 to 1|1, as in a style sheet. */
type Curve = readonly [x1: number, y1: number, x2: number, y2: number];

/**
 * Animations that don't run on the JavaScript thread. In a browser they are CSS transitions:
 * loading the animation library would slow each start down more than all other rendering code
 * together.
 */
export type Motion = {
  /** These components accept the styles of `getTransition`. */
  View: ComponentType<ViewProps>;
  Image: ComponentType<ImageProps>;
  Pressable: ComponentType<
    Omit<PressableProps, 'style' | 'children'> & ViewProps & { style?: StyleProp<ViewStyle> }
  >;
  /** Animates changes of these properties. The default curve is "ease". */
  getTransition: (
    properties: (keyof ViewStyle)[],
    milliseconds: number,
    curve?: 'ease' | 'ease-in-out' | Curve,
  ) => ViewStyle;
  /** Alternates between two colours; each way takes a second. */
  usePulse: (from: string, to: string) => Pulse;
};

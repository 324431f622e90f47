import type { ComponentType } from 'react';
import type { ImageProps, PressableProps, StyleProp, ViewProps, ViewStyle } from 'react-native';

export type Pulse = {
  /** The background of everything that pulses. */
  style: StyleProp<ViewStyle>;
  start: () => void;
  /** Synchronises what has just been mounted with what pulses already. */
  join: () => void;
  stop: () => void;
};

/** The two inner points of a Bézier curve from 0|0 to 1|1, as in a style sheet. */
type Curve = readonly [x1: number, y1: number, x2: number, y2: number];

/**
 * Movement that runs beside the client's code. A browser does it with its own transitions: the
 * animation library would cost every start there more than all other drawing code together.
 */
export type Motion = {
  /** These take the styles that `getTransition` gives. */
  View: ComponentType<ViewProps>;
  Image: ComponentType<ImageProps>;
  Pressable: ComponentType<
    Omit<PressableProps, 'style' | 'children'> & ViewProps & { style?: StyleProp<ViewStyle> }
  >;
  /** Lets changes of these properties take their time, on the curve "ease" unless another is given. */
  getTransition: (
    properties: (keyof ViewStyle)[],
    milliseconds: number,
    curve?: 'ease' | 'ease-in-out' | Curve,
  ) => ViewStyle;
  /** Swings between two colours, one way in a second. */
  usePulse: (from: string, to: string) => Pulse;
};

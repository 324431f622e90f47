import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

type Opacity = number | string | Animated.AnimatedInterpolation<string | number>;
type Props = {
  /** Of the focused layer, and of the other one. */
  opacity: Opacity;
  opposite: Opacity;
  draw: (focused: boolean) => ReactNode;
};

/** Two drawings of one thing, of which one fades out while the other comes. */
export const FadingLayers = ({ opacity, opposite, draw }: Props) => (
  <View>
    <Animated.View aria-hidden style={{ opacity: opposite as number }}>
      {draw(false)}
    </Animated.View>
    <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity: opacity as number }]}>
      {draw(true)}
    </Animated.View>
  </View>
);

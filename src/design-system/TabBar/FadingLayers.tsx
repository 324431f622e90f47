import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

type Opacity = number | string | Animated.AnimatedInterpolation<string | number>;
type Props = {
  /** Opacity of the layer for the focused state; `opposite` is that of the other layer. */
  opacity: Opacity;
  opposite: Opacity;
  draw: (focused: boolean) => ReactNode;
};

/** Cross-fades between the focused and the unfocused look of a tab. */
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

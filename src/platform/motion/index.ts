import { Pressable, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  cubicBezier,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import type { Motion, Pulse } from './contract';

export const motion: Motion = {
  View: Animated.View as Motion['View'],
  Image: Animated.Image as Motion['Image'],
  Pressable: Animated.createAnimatedComponent(Pressable) as Motion['Pressable'],
  getTransition: (properties, milliseconds, curve = 'ease') =>
    ({
      transitionProperty: properties,
      transitionDuration: milliseconds,
      transitionTimingFunction: typeof curve === 'string' ? curve : cubicBezier(...curve),
    }) as unknown as ViewStyle,
  usePulse: (from, to) => {
    const progress = useSharedValue(0);
    const style = useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.value, [0, 1], [from, to]),
    }));
    return {
      style: style as unknown as Pulse['style'],
      start: () => progress.set(withRepeat(withTiming(1, { duration: 1000 }), -1, true)),
      join: () => {},
      stop: () => {
        cancelAnimation(progress);
        progress.set(0);
      },
    };
  },
};

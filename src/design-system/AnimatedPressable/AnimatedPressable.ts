import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

/** A pressable area whose style may hold transitions and animated values; it takes no style function. */
export const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/*
 * Draws a faint full ring with a stronger arc over it and turns both without end by a CSS-style
 * Reanimated animation.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';
import { appColors } from '@/design-system/palette/appColors';

type Props = { size?: number; color?: string };

/**
 * 0 and 360 degrees look the same and the speed is constant, so the restart after each 900 ms
 * can't be seen.
 */
const TURN = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: '900ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** The turning ring that stands for work in progress. */
export function Loader({ size = 48, color = appColors.PRIMARY700 }: Props) {
  // The ring's length is 2π × 20, about 126, so a dash of 44 and a gap of 82 make exactly one arc.
  return (
    <View role="progressbar" aria-busy>
      <Animated.View style={[{ width: size, height: size }, TURN]}>
        <Svg width={size} height={size} viewBox="0 0 48 48" fill="none">
          <Circle cx={24} cy={24} r={20} stroke={color} strokeWidth={4} opacity={0.16} />
          <Circle
            cx={24}
            cy={24}
            r={20}
            stroke={color}
            strokeWidth={4}
            strokeLinecap="round"
            strokeDasharray="44 82"
          />
        </Svg>
      </Animated.View>
    </View>
  );
}

import type { ComponentType } from 'react';
import type { ScrollViewProps, ViewProps, ViewStyle } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

/** How far a screen is scrolled; `onScroll` goes to its `FollowedScrollView`. */
export type ScrollOffset = {
  readonly value: { get: () => number };
  onScroll: ScrollViewProps['onScroll'];
};

export type FollowScrollProps = ViewProps & {
  offset: ScrollOffset;
  /** The style at a distance from the top; a worklet. */
  getStyle: (distance: number) => { opacity?: number; translateY?: number };
  /** Milliseconds that a change of the opacity takes; without them it is immediate. */
  fadeTime?: number;
};

export const FollowedScrollView = Animated.ScrollView as unknown as ComponentType<ScrollViewProps>;

export function useScrollOffset(): ScrollOffset {
  const value = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => value.set(contentOffset.y));
  return { value, onScroll: onScroll as ScrollViewProps['onScroll'] };
}

/** A view that moves and fades as a screen scrolls, without being rendered again. */
export function FollowScroll({ offset, getStyle, fadeTime, style, ...others }: FollowScrollProps) {
  const { value } = offset;
  const following = useAnimatedStyle((): ViewStyle => {
    const { opacity, translateY } = getStyle(value.get());
    const fading = { duration: fadeTime ?? 0 };
    return {
      ...(opacity !== undefined && { opacity: withTiming(opacity, fading) }),
      ...(translateY !== undefined && { transform: [{ translateY }] }),
    };
  });
  return <Animated.View {...others} style={[style, following]} />;
}

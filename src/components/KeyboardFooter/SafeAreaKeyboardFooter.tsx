/*
 * Wraps its children in a view whose bottom padding follows the keyboard. The keyboard's shared
 * values and the screen's inset go into `getFooterPadding`, and the animated style carries the
 * result to the view without a React render for each frame.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomInset } from '@/design-system/layout/layoutUtils';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { getFooterPadding } from './getFooterPadding';

export const SAFE_AREA_KEYBOARD_FOOTER_PT = 8;

type Props = { containerStyle?: StyleProp<ViewStyle>; children?: ReactNode };

/** Stays above the keyboard, and above the edge of the screen while there is none. */
export function SafeAreaKeyboardFooter({ containerStyle, children }: Props) {
  const bottomInset = getBottomInset(useSafeAreaInsets());
  const { height, progress } = useReanimatedKeyboardAnimation();
  const padding = useAnimatedStyle(() => ({
    paddingBottom: getFooterPadding(height.get(), progress.get(), bottomInset),
  }));
  // Order matters: `containerStyle` may replace the top padding of 8, but the animated `padding`
  // comes last, so a `paddingBottom` from the caller has no effect.
  return (
    <Animated.View
      style={[
        layoutSharedStyles.ph16,
        { paddingTop: SAFE_AREA_KEYBOARD_FOOTER_PT },
        containerStyle,
        padding,
      ]}
    >
      {children}
    </Animated.View>
  );
}

/*
 * Adds padding at the sides and the top and leaves the placement to the platform's keyboard
 * footer, which gets the bottom inset as a number of its own and not as part of the style.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomInset } from '@/design-system/layout/layoutUtils';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { keyboard } from '@/platform/keyboard';

/**
 * Default space above the content. `containerStyle` comes later in the list and wins: `FooterBar`
 * sets 12 there.
 */
export const SAFE_AREA_KEYBOARD_FOOTER_PT = 8;

type Props = { containerStyle?: StyleProp<ViewStyle>; children?: ReactNode };

/** Stays above the open keyboard, and otherwise above the safe area at the bottom of the screen. */
export function SafeAreaKeyboardFooter({ containerStyle, children }: Props) {
  const bottomInset = getBottomInset(useSafeAreaInsets());
  return (
    <keyboard.Footer
      bottomInset={bottomInset}
      style={[
        layoutSharedStyles.ph16,
        { paddingTop: SAFE_AREA_KEYBOARD_FOOTER_PT },
        containerStyle,
      ]}
    >
      {children}
    </keyboard.Footer>
  );
}

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { keyboard } from '@/platform/keyboard';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The scrolling content of a screen with fields. A tap outside the fields closes the keyboard. */
export function KeyboardDismisser({ style, children }: Props) {
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  return <keyboard.Body style={[paddingBottomHorizontalGrow, style]}>{children}</keyboard.Body>;
}

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { keyboard } from '@/platform/keyboard';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** What stands below the top bar of a screen with fields. */
export function KeyboardDismisser({ style, children }: Props) {
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  return <keyboard.Body style={[paddingBottomHorizontalGrow, style]}>{children}</keyboard.Body>;
}

/*
 * Wraps modal content in a view that combines the safe area padding, the themed background and the
 * rounded top corners.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The panel in which an `AppModal` shows its content. */
export function ModalPanel({ style, children }: Props) {
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { primaryBG } = useThemedBackgroundStyles().themedStyles;
  // Later styles win over earlier ones, so `style` comes last: a caller can set a height or
  // replace the panel's own values.
  return <View style={[paddingBottomHorizontal, primaryBG, styles.panel, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: { gap: 12, paddingTop: 20, borderTopStartRadius: 15, borderTopEndRadius: 15 },
});

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { PAGE_COVER } from '@/design-system/layout/pageCover';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** The main buttons of a screen, over the end of what scrolls below them. */
export function BottomStickyBlurView({ children, style }: Props) {
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  return (
    <View style={styles.footer}>
      <View style={[paddingBottomHorizontal, styles.content, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', start: 0, end: 0, bottom: 0, zIndex: 999 },
  content: {
    paddingTop: 12,
    paddingHorizontal: layoutPadding,
    backgroundColor: PAGE_COVER,
  },
});

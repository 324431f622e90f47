import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';

/**
 * Always two lines high: the text changes its length from minute to minute, and must not move the
 * punch button below.
 */
export function TimeTrackerStatusLine({ children }: { children: ReactNode }) {
  const { lineHeight } = useTypographyVariantStyles().themedStyles.titleMedium;
  return <View style={[styles.room, { minHeight: 2 * lineHeight }]}>{children}</View>;
}

const styles = StyleSheet.create({ room: { justifyContent: 'center' } });

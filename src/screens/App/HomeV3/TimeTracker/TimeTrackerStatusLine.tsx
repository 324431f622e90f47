import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';

/** Room for two lines: the text gets longer or shorter with a minute, above the button for punching. */
export function TimeTrackerStatusLine({ children }: { children: ReactNode }) {
  const { lineHeight } = useTypographyVariantStyles().themedStyles.titleMedium;
  return <View style={[styles.room, { minHeight: 2 * lineHeight }]}>{children}</View>;
}

const styles = StyleSheet.create({ room: { justifyContent: 'center' } });

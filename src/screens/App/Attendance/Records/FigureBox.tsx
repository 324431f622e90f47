/*
 * Provides the outlined white row in which figures share the width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';

/** A box with several `Figure`s side by side. */
export const FigureBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>{children}</View>
);

/**
 * The row direction is what makes the `flex: 1` of Figure divide the width; in a column it would
 * act on the height.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: appColors.BORDER,
    borderRadius: 8,
    backgroundColor: appColors.WHITE,
  },
});

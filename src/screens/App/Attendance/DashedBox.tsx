/*
 * Draws a box with a dashed border and a centred text, with optional content above the text.
 * NoShiftBox uses that place for a picture. Without children the text stands alone, as the gap
 * applies only between elements.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

/** Shown in place of a shift. */
export function DashedBox({ text, children }: { text: string; children?: ReactNode }) {
  return (
    <View style={styles.box}>
      {children}
      <Typography variant="labelMedium" appearance="secondary" align="center">
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: appColors.GRAY500,
    borderRadius: 8,
  },
});

/*
 * Stacks a small label over a prominent value and puts optional content, such as a PunchMark,
 * beside that value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  label: string;
  /** Shown as "--" if empty or zero. */
  value?: string | number | null;
  /**
   * Applies to the value alone, including its "--" placeholder. Without it no style is added.
   */
  color?: string;
  /** Shown beside the value. */
  children?: ReactNode;
};

/** A value with its label above. */
export function Figure({ label, value, color, children }: Props) {
  return (
    <View style={styles.figure}>
      <Typography variant="bodySmall" appearance="tertiary">
        {label}
      </Typography>
      <View style={styles.value}>
        <Typography variant="titleSmall" accessibilityRole="text" style={!!color && { color }}>
          {value || '--'}
        </Typography>
        {children}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives figures in the same row equal widths. Wrapping moves a mark below the value when
 * both don't fit on one line.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, gap: 2 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
});

/*
 * Draws a label with a count at the far end of the row. `color` sets the rank of the row: with it,
 * the row has a dot and a stronger text; without it, the label is indented and paler. Whether the
 * row reacts to a press depends on both `onPress` and `count`.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { Typography } from '@/design-system/Typography/Typography';
import { direction } from '@/platform/direction';
import { Pressable } from '@/platform/pressable';

type Props = {
  label: string;
  count?: number;
  /** The colour of its part in the bar. Rows without a colour belong to the row above them. */
  color?: string;
  /** The row can be pressed only if `count` isn't zero. */
  onPress?: () => void;
};

export function SummaryRow({ label, count, color, onPress }: Props) {
  // Zero and a missing count both disable the row, as there would be no days to list. The button
  // role and the arrow depend on the same value, so the row never looks or reads as a button when
  // it isn't one.
  const canOpen = !!onPress && !!count;
  return (
    <Pressable
      role={canOpen ? 'button' : undefined}
      disabled={!canOpen}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {color ? <View style={[styles.dot, { backgroundColor: color }]} /> : null}
      <Typography
        variant={color ? 'titleSmall' : 'bodyMedium'}
        appearance={color ? 'primary' : 'tertiary'}
        style={!color && styles.indented}
      >
        {label}
      </Typography>
      {canOpen ? (
        <Picture
          source={images.report_arrow}
          size={18}
          style={direction.isRTL && styles.mirrored}
        />
      ) : null}
      <Typography variant={color ? 'titleSmall' : 'bodyMedium'} style={styles.count}>
        {count}
      </Typography>
    </Pressable>
  );
}

/**
 * The indent of 16 equals the dot's width of 8 plus the gap of 8, so labels with and without a dot
 * line up. The automatic margin pushes the count to the end in both reading directions.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  pressed: { opacity: 0.5 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  indented: { marginStart: 16 },
  mirrored: { transform: [{ scaleX: -1 }] },
  count: { marginStart: 'auto' },
});

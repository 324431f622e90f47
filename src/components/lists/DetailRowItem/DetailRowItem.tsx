import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Badge, type BadgeProps } from '@/design-system/Badge/Badge';
import { Typography } from '@/design-system/Typography/Typography';

export type DetailRowItemProps = {
  title: string;
  value?: string | number | null;
  /** Takes the place of the value. */
  badge?: Pick<BadgeProps, 'text' | 'appearance' | 'variant'>;
  /** Ends its group: no room below. */
  isLast?: boolean;
  numberOfLines?: number;
  emptyPlaceholder?: string;
  style?: StyleProp<ViewStyle>;
};

/** A fact about somebody: what it is, and its value at the other end of the line. */
export function DetailRowItem({
  title,
  value,
  badge,
  isLast = false,
  numberOfLines = 2,
  emptyPlaceholder = '–',
  style,
}: DetailRowItemProps) {
  const text = String(value ?? '').trim();
  return (
    <View style={[styles.row, isLast && styles.last, style]}>
      <Typography appearance="secondary" style={styles.title}>
        {title}
      </Typography>
      {badge ? (
        <Badge appearance="info" variant="secondary" {...badge} />
      ) : (
        <Typography
          variant="labelMedium"
          align="right"
          numberOfLines={numberOfLines}
          style={styles.value}
        >
          {text || emptyPlaceholder}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 16,
    marginBottom: 24,
  },
  last: { marginBottom: 0 },
  // Long values leave a title its words.
  title: { flexShrink: 0, maxWidth: '55%' },
  value: { flexShrink: 1, minWidth: 0 },
});

import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Badge, type BadgeProps } from '@/design-system/Badge/Badge';
import { FACT_GAP, FactRow } from '../FactRow/FactRow';

export type DetailRowItemProps = {
  title: string;
  value?: string | number | null;
  /** Shown instead of the value. */
  badge?: Pick<BadgeProps, 'text' | 'appearance' | 'variant'>;
  /** The last row of its group has no space below it. */
  isLast?: boolean;
  numberOfLines?: number;
  emptyPlaceholder?: string;
  style?: StyleProp<ViewStyle>;
};

/** A label with its value at the other end of the line; a dash when the value is missing. */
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
    <FactRow
      label={title}
      value={text || emptyPlaceholder}
      numberOfLines={numberOfLines}
      style={[!isLast && styles.followed, style]}
    >
      {badge && <Badge appearance="info" variant="secondary" style={styles.badge} {...badge} />}
    </FactRow>
  );
}

const styles = StyleSheet.create({
  followed: { marginBottom: FACT_GAP },
  badge: { maxWidth: '100%' },
});

/*
 * Lays out one line of a breakdown: a round badge with an icon, a label that fills the free width,
 * and an amount already written as text.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  label: string;
  /**
   * `ink` colours the icon, `ground` the circle behind it.
   */
  badge: { icon: string; ink: string; ground: string };
  amount: string;
  /** The colour that the amount has in the ring above. */
  color?: string;
};

/**
 * Without a colour nothing is spread, so the amount keeps its default appearance; with one, the
 * appearance is switched off in favour of the style.
 */
export const TotalRow = ({ label, badge, amount, color }: Props) => (
  <View style={styles.row}>
    <View style={[styles.badge, { backgroundColor: badge.ground }]}>
      <Icon icon={badge.icon} size={4} appearance={null} style={{ color: badge.ink }} />
    </View>
    <Typography appearance="tertiary" style={styles.label}>
      {label}
    </Typography>
    <Typography variant="labelMedium" {...(color && { appearance: null, style: { color } })}>
      {amount}
    </Typography>
  </View>
);

/**
 * The radius is half of the badge's 32, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
  },
  label: { flex: 1 },
});

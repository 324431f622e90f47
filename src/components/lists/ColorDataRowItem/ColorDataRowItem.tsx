/*
 * Shows a title and its value on one line, after a small bar in the given colour. Without `color`
 * the bar is left out and no room is kept for it, so the title then starts at the row's edge.
 */
import { StyleSheet, View } from 'react-native';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  title: string;
  value: string;
  /** The colour of this value in the ring chart. */
  color?: string;
};

export const ColorDataRowItem = ({ title, value, color }: Props) => (
  <View style={styles.row}>
    {color && <View style={[styles.mark, { backgroundColor: color }]} />}
    <Typography appearance="secondary" style={layoutSharedStyles.flex}>
      {title}
    </Typography>
    <Typography variant="labelMedium">{value}</Typography>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 16 },
  mark: { width: 8, height: 16, borderRadius: 2 },
});

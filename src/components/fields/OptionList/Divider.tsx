/*
 * Draws the thin line between two options, inset by 16 at both sides.
 */
import { StyleSheet, View } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  divider: { height: 1, marginHorizontal: 16, backgroundColor: appColors.BORDER },
});

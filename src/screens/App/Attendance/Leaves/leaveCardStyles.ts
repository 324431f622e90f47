/*
 * Shared by the leave, holiday and empty cards, so a change here alters all three.
 */
import { StyleSheet } from 'react-native';
import { outlinedBox } from '@/design-system/layout/outlinedBox';
import { appColors } from '@/design-system/palette/appColors';

export const leaveCardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    ...outlinedBox,
  },
  texts: { flex: 1, gap: 2 },
  pressed: { backgroundColor: appColors.GRAY50 },
});

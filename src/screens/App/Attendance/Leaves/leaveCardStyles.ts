import { StyleSheet } from 'react-native';
import { appColors } from '@/design-system/palette/appColors';

export const leaveCardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: appColors.BORDER,
    borderRadius: 12,
    backgroundColor: appColors.WHITE,
  },
  texts: { flex: 1, gap: 2 },
  pressed: { backgroundColor: appColors.GRAY50 },
});

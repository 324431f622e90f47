import { appColors } from '@/design-system/palette/appColors';

export const reportCardStyle = {
  gap: 12,
  padding: 16,
  borderWidth: 1,
  borderColor: appColors.BORDER,
  borderRadius: 12,
  backgroundColor: appColors.WHITE,
} as const;

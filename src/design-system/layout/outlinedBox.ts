import { appColors } from '../palette/appColors';

/** A white box with a fine line around it, as most of the attendance screens' cards are. */
export const outlinedBox = {
  borderWidth: 1,
  borderColor: appColors.BORDER,
  borderRadius: 12,
  backgroundColor: appColors.WHITE,
} as const;

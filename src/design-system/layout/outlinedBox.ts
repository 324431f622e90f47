import { appColors } from '../palette/appColors';

/** A white box with a thin border, used by most cards of the attendance screens. */
export const outlinedBox = {
  borderWidth: 1,
  borderColor: appColors.BORDER,
  borderRadius: 12,
  backgroundColor: appColors.WHITE,
} as const;

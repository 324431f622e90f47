import type { TypographyVariant } from '../Typography/useTypographyVariantStyles';

export const TAB_BAR_PADDING_VERTICAL = 4;
export const TAB_BAR_MIN_HEIGHT = 64;
export const TAB_BAR_BUTTON_PADDING_VERTICAL = 7;
export const TAB_BAR_BUTTON_GAP = 2;
/** An `IconSize`, not points. */
export const TAB_BAR_BUTTON_ICON_SIZE = 6;
export const TAB_BAR_BUTTON_TEXT_VARIANT = 'labelSmall' satisfies TypographyVariant;

/** Distance of the floating tab bar from the bottom of the screen. */
export const getTabBarBottomPosition = ({ bottom }: { bottom: number }) => bottom || 12;

export function getTabBarHeight(iconSize: number, lineHeight: number): number {
  const padding = 2 * (TAB_BAR_PADDING_VERTICAL + TAB_BAR_BUTTON_PADDING_VERTICAL);
  return Math.max(TAB_BAR_MIN_HEIGHT, padding + iconSize + TAB_BAR_BUTTON_GAP + lineHeight);
}

export const TOP_BAR_ROW_HEIGHT = 40;
export const TOP_BAR_BOTTOM = 8;
/**
 * Distance from the safe area at which toasts start, so that they don't cover the title and buttons
 * of the top bar.
 */
export const BELOW_TOP_BAR = 8 + TOP_BAR_ROW_HEIGHT + TOP_BAR_BOTTOM / 2;

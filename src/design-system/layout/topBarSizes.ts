export const TOP_BAR_ROW_HEIGHT = 40;
export const TOP_BAR_BOTTOM = 8;
/** Messages leave the bar free: its title says where one is, and its buttons lead on. */
export const BELOW_TOP_BAR = 8 + TOP_BAR_ROW_HEIGHT + TOP_BAR_BOTTOM / 2;

/**
 * Height of a bar's row and the space below it, together 48.
 */
export const TOP_BAR_ROW_HEIGHT = 40;
export const TOP_BAR_BOTTOM = 8;

/**
 * Padding for scrolling content in a tab, so that its last row can be scrolled clear of the
 * floating button.
 */
export const aboveFloatingAction = { paddingBottom: 44 + 48 };

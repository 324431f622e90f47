/** Ends what scrolls in a tab: its last row can be moved clear of the button that floats above the bar. */
export const aboveFloatingAction = { paddingBottom: 44 + 48 };

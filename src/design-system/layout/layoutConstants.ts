import { SCREEN_WIDTH } from './screenSize';

/** Space below content that ends above the bottom navigation, in addition to the safe area. */
export const BOTTOM_NAVIGATION_SPACING = 16;

/** `hitSlop` of small buttons. */
export const UXTapZone = { top: 10, right: 10, bottom: 10, left: 10 } as const;
export const UXTapZone8 = { top: 8, right: 8, bottom: 8, left: 8 } as const;
export const UXTapAvoidLeft = { top: 10, right: 10, bottom: 10, left: 0 } as const;

/** Side margin of second-generation screens. */
export const layoutPadding = 16;
export const layoutWidth = SCREEN_WIDTH - 2 * layoutPadding;

/**
 * Factor from the design of second-generation screens, which is 402 points wide, to this screen.
 */
export const DESIGN_MULTIPLIER = SCREEN_WIDTH / 402;

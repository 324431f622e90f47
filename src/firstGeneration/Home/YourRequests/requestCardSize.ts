import { normalize } from '@/design-system/text/normalize';

/**
 * Sizes of the request cards on this generation's home. The card with index i starts at i times the
 * total width.
 */
export const REQUEST_CARD_WIDTH = normalize(280);
/** Grows with the screen like the texts, but is never lower than in the design. */
export const REQUEST_CARD_HEIGHT = Math.max(234, normalize(234));
export const REQUEST_CARD_MARGIN = normalize(16);
export const REQUEST_CARD_TOTAL_WIDTH = REQUEST_CARD_WIDTH + REQUEST_CARD_MARGIN;

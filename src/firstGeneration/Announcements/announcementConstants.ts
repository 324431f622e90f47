import { normalize } from '@/design-system/text/normalize';

/** The sizes of the announcement cards on home. */
export const ANNOUNCEMENT_CARD_WIDTH = normalize(300);
export const ANNUONCEMENT_CARD_MARGIN_RIGHT = normalize(16);

import { direction } from '@/platform/direction';

/** Among Arabic, the parts of an English date would change places: these marks keep its order. */
export const keepLeftToRight = (text: string): string =>
  direction.isRTL && text ? `\u2066${text}\u2069` : text;

/**
 * For several lines of which the first is no Arabic: a browser would lay out all of them from left to
 * right after it.
 */
export const startRightToLeft = (text: string): string =>
  direction.isRTL && text ? `\u200f${text}` : text;

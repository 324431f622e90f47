import { direction } from './index';

/**
 * A horizontal list measures its scroll offset from the left in both directions. Converts a
 * distance from the list's start into that offset, and back.
 */
export const scrollX = (distance: number, longest: number): number =>
  direction.isRTL ? longest - distance : distance;

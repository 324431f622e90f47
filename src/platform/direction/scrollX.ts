import { direction } from './index';

/** A horizontal list counts from the left in both directions. Turns distances from its start into that and back. */
export const scrollX = (distance: number, longest: number): number =>
  direction.isRTL ? longest - distance : distance;

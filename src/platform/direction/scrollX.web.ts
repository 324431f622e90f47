import { direction } from './index';

/** A browser counts from the start, downwards where reading runs from right to left. */
export const scrollX = (distance: number, _longest: number): number =>
  direction.isRTL ? -distance : distance;

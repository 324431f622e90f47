import { direction } from './index';

/** A browser measures the scroll offset from the start; in right-to-left the offset is negative. */
export const scrollX = (distance: number, _longest: number): number =>
  direction.isRTL ? -distance : distance;

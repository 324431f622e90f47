import { direction } from '@/platform/direction';

/** How far the touch area of a small control extends beyond its edges. */
export const HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 12 };

/** Name of the portal host whose content is rendered above the whole client. */
export const PORTAL_HOST = 'DS-Mobile-HOST';

export const isRTL = direction.isRTL;

/** Mirrors a horizontal offset or a rotation in right-to-left, which no platform does by itself. */
export function getDirectedValue(value: number): number {
  'worklet';
  return isRTL ? -value : value;
}

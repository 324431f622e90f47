import { direction } from '@/platform/direction';

/** How far a small control takes touches beyond its edge. */
export const HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 12 };

/** What is sent here is drawn above the whole client. */
export const PORTAL_HOST = 'DS-Mobile-HOST';

export const isRTL = direction.isRTL;

/** For horizontal offsets and turns, which no platform mirrors. */
export function getDirectedValue(value: number): number {
  'worklet';
  return isRTL ? -value : value;
}

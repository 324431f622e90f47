/*
 * Scales images in proportion and adds spacing to the bottom inset.
 */
import { layoutPadding } from './layoutConstants';

/**
 * A 400 by 300 image shown 200 wide gets (200 / 400) * 300 = 150.
 */
export function calcImageHeight(width: number, baseWidth: number, baseHeight: number): number {
  'worklet';
  return (width / baseWidth) * baseHeight;
}

export function calcImageWidth(height: number, baseHeight: number, baseWidth: number): number {
  'worklet';
  return (height / baseHeight) * baseWidth;
}

export function getBottomInset(insets: { bottom: number }, extra: number = layoutPadding): number {
  return insets.bottom + extra;
}

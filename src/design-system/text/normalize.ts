import { PixelRatio } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../layout/screenSize';

const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 667;

/** Sizes were drawn two points too large for the faces in use; screens count on the difference. */
const OPTICAL_CORRECTION = 2;

export function scaleSize(size: number, factor: number, density: number): number {
  const snapped = Math.round(size * factor * density) / density;
  return Math.round(snapped) - OPTICAL_CORRECTION;
}

/** The device's size for a size of the 375 by 667 design; always two points below the scaled one. */
export function normalize(size: number, based: 'width' | 'height' = 'width'): number {
  const factor = based === 'height' ? SCREEN_HEIGHT / DESIGN_HEIGHT : SCREEN_WIDTH / DESIGN_WIDTH;
  return scaleSize(size, factor, PixelRatio.get());
}

import { PixelRatio } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../layout/screenSize';

const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 667;

/**
 * Subtracted from every scaled size, because the design's sizes are two points too large for the
 * fonts in use. All layouts depend on it.
 */
const OPTICAL_CORRECTION = 2;

export function scaleSize(size: number, factor: number, density: number): number {
  const snapped = Math.round(size * factor * density) / density;
  return Math.round(snapped) - OPTICAL_CORRECTION;
}

/** Scales a size of the 375 × 667 design to this screen, and subtracts two points. */
export function normalize(size: number, based: 'width' | 'height' = 'width'): number {
  const factor = based === 'height' ? SCREEN_HEIGHT / DESIGN_HEIGHT : SCREEN_WIDTH / DESIGN_WIDTH;
  return scaleSize(size, factor, PixelRatio.get());
}

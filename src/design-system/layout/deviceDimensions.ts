/*
 * Start-up window size, with 5% of its width as padding.
 */
import { w } from './screenShare';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from './screenSize';

export const deviceDimensions = {
  DEVICE_HEIGHT: SCREEN_HEIGHT,
  DEVICE_WIDTH: SCREEN_WIDTH,
  PADDING: w(5),
} as const;

import { SCREEN_HEIGHT, SCREEN_WIDTH } from './screenSize';

/** Converts percent of the window's width to points. */
export const w = (percent: number): number => (SCREEN_WIDTH * percent) / 100;

/** Converts percent of the window's height to points. */
export const h = (percent: number): number => (SCREEN_HEIGHT * percent) / 100;

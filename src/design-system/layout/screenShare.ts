import { SCREEN_HEIGHT, SCREEN_WIDTH } from './screenSize';

/** Per cent of the window's width. */
export const w = (percent: number): number => (SCREEN_WIDTH * percent) / 100;

/** Per cent of the window's height. */
export const h = (percent: number): number => (SCREEN_HEIGHT * percent) / 100;

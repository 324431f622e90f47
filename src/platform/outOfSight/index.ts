import type { OutOfSight } from './contract';

/** Moves the view out of the screen. */
export const outOfSight: OutOfSight = { left: '100%', right: '-100%' };

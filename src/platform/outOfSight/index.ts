import type { OutOfSight } from './contract';

/** Beside the screen. */
export const outOfSight: OutOfSight = { left: '100%', right: '-100%' };

import type { OutOfSight } from './contract';

export const outOfSight: OutOfSight = { display: 'none' };

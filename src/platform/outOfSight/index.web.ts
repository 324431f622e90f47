import type { OutOfSight } from './contract';

export const outOfSight = { contentVisibility: 'hidden', pointerEvents: 'none' } as OutOfSight;

import type { OutOfSight } from './contract';

export const outOfSight = {
  contentVisibility: 'hidden',
  // For browsers that don't know the former.
  opacity: 0,
  pointerEvents: 'none',
} as OutOfSight;

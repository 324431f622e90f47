import type { OutOfSight } from './contract';

// `contentVisibility` would spare the browser some work, but Chromium may go on hiding what is shown again.
export const outOfSight = { visibility: 'hidden', pointerEvents: 'none' } as OutOfSight;

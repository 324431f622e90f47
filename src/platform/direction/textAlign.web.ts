/** A browser mirrors only `start` and `end`, which React Native's style types don't know. */
export const textAlign = { start: 'start' as 'left', end: 'end' as 'right' } as const;

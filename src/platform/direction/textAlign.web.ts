/** A browser mirrors only the logical values, which the style types don't know. */
export const textAlign = { start: 'start' as 'left', end: 'end' as 'right' } as const;

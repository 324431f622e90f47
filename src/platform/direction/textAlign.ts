/** The platform mirrors text alignment by itself. */
export const textAlign = { start: 'left', end: 'right' } as const;

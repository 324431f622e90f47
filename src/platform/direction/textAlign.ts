/** On a phone, `left` and `right` are mirrored in right-to-left. */
export const textAlign = { start: 'left', end: 'right' } as const;

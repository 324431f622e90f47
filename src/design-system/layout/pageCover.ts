/** The page's own colour, for bars over what scrolls: anything thinner lets lines of text shine through. */
export const PAGE_COVER = '#FDFDFB';
/** Downwards into it. */
export const PAGE_FADE = ['#FDFDFB00', PAGE_COVER] as const;

/** The page's own colour, for bars over what scrolls: anything thinner lets dark cards smear through. */
export const PAGE_COVER = '#FDFDFBF5';
export const PAGE_FADE = ['#FDFDFB00', '#FDFDFB'] as const;

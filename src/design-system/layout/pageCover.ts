/**
 * The page's background colour, for bars over scrolling content. It is opaque, because text would
 * show through otherwise.
 */
export const PAGE_COVER = '#FDFDFB';
/** A gradient from transparent to `PAGE_COVER`, from top to bottom. */
export const PAGE_FADE = ['#FDFDFB00', PAGE_COVER] as const;

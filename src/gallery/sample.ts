import { direction } from '@/platform/direction';

/** Returns the text in the gallery's current language. */
export const sample = (english: string, arabic: string) => (direction.isRTL ? arabic : english);

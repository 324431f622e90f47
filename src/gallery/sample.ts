import { direction } from '@/platform/direction';

/** The text of the language that the gallery shows. */
export const sample = (english: string, arabic: string) => (direction.isRTL ? arabic : english);

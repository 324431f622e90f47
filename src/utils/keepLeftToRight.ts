import { direction } from '@/platform/direction';

/** Among Arabic, the parts of an English date would change places: these marks keep its order. */
export const keepLeftToRight = (text: string): string =>
  direction.isRTL && text ? `\u2066${text}\u2069` : text;

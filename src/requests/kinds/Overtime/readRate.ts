import { toWesternDigits } from '@/utils/digits';

/** Keeps the number of what was typed; a comma is a point, or 1,5 would become fifteen. */
export const readRate = (text: string): string =>
  toWesternDigits(text)
    .replace(/[,٫]/g, '.')
    .replace(/[^\d.]/g, '');

import { toWesternDigits } from '@/utils/digits';

/** Keeps the number of what was typed; a comma is a point, or 1,5 would become fifteen. */
export const readRate = (text: string): string =>
  toWesternDigits(text)
    .replace(/[,٫]/g, '.')
    .replace(/[^\d.]/g, '');

/** On the way to "1.5" stands "1.", which the service refuses. */
export const isRate = (text: string) => /^\d*\.?\d+$/.test(text) && Number(text) > 0;

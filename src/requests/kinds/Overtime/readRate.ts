import { toWesternDigits } from '@/utils/digits';

/**
 * Removes everything but the number. Commas become points: without them, 1,5 would turn into 15.
 */
export const readRate = (text: string): string =>
  toWesternDigits(text)
    .replace(/[,٫]/g, '.')
    .replace(/[^\d.]/g, '');

const isRate = (text: string) => /^\d*\.?\d+$/.test(text) && Number(text) > 0;

/**
 * The rate to send; undefined if the text is not a valid one. "2." becomes "2", since the service
 * refuses it.
 */
export function toRate(typed: string | null | undefined): string | undefined {
  const rate = typed?.replace(/\.$/, '');
  return rate && isRate(rate) ? rate : undefined;
}

import { toWesternDigits } from '@/utils/digits';

/** Keeps the number of what was typed; a comma is a point, or 1,5 would become fifteen. */
export const readRate = (text: string): string =>
  toWesternDigits(text)
    .replace(/[,٫]/g, '.')
    .replace(/[^\d.]/g, '');

const isRate = (text: string) => /^\d*\.?\d+$/.test(text) && Number(text) > 0;

/** What a typed rate comes to; undefined while it is none. The service refuses "2.", which is a 2. */
export function toRate(typed: string | null | undefined): string | undefined {
  const rate = typed?.replace(/\.$/, '');
  return rate && isRate(rate) ? rate : undefined;
}

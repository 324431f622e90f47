import { validateAmountString } from '@/utils/amounts';

export type Currency = { code: string; decimalPlaces: number };

export const isWrongAmount = (text: string, { decimalPlaces }: Currency) =>
  text !== '' && !validateAmountString(text, decimalPlaces);

/** An amount with all decimals of its currency, as far as a number can be read from it. */
export function completeAmount(text: string, decimalPlaces: number): string {
  // Cut at its comma, "1,5" would be one: whoever typed it is told instead.
  if (/\d,/.test(text)) return text;
  const amount = Number.parseFloat(text);
  return Number.isNaN(amount) ? '' : amount.toFixed(decimalPlaces);
}

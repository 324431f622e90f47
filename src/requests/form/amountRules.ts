import { validateAmountString } from '@/utils/amounts';

export type Currency = { code: string; decimalPlaces: number };

export const isWrongAmount = (text: string, { decimalPlaces }: Currency) =>
  text !== '' && !validateAmountString(text, decimalPlaces);

/** The amount with all decimals of its currency; empty if the text doesn't start with a number. */
export function completeAmount(text: string, decimalPlaces: number): string {
  // `parseFloat` would turn "1,5" into 1. The text is kept instead, and the field shows an error.
  if (/\d,/.test(text)) return text;
  const amount = Number.parseFloat(text);
  return Number.isNaN(amount) ? '' : amount.toFixed(decimalPlaces);
}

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

/**
 * A stored amount as a person would type it: "1500.0" has a decimal that yen don't have, and "86.500"
 * one more than riyals.
 */
export const readStoredAmount = (amount: string | number | null | undefined) =>
  Number(amount) || (amount ?? '');

const FEE_PER_THOUSAND = 40;
const VALUE_ADDED_TAX = 1.15;

/**
 * The fee for an early payment, tax included. It is charged for every thousand, and in full for a
 * part of one.
 */
export function getWageServiceFee(amount: number | string | null | undefined): number {
  const value = Number(amount);
  if (!(value > 0)) return 0;
  return Number((Math.ceil(value / 1000) * FEE_PER_THOUSAND * VALUE_ADDED_TAX).toFixed(2));
}

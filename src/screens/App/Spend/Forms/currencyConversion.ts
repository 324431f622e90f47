import type { Decimal, ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import type { ClaimValues } from './ClaimValues';

export type Money = {
  /** The company's currency. */
  home: string;
  /** Whether claims in other currencies are converted. */
  hasForeign: boolean;
  /** By "USD_SAR". */
  rates: Record<string, Decimal>;
  getDecimalPlaces: (currency: string) => number;
  /** The claim that is changed. */
  claim?: ExpenseClaimRecord | null;
};

type Purchase = Pick<ClaimValues, 'currency' | 'amount'>;

/**
 * What a stored claim comes to at home, which holds for as long as nobody enters another purchase;
 * rates have changed since. Null when the rate decides.
 */
export function getStoredAmount(
  { currency, amount }: Purchase,
  { home, claim, getDecimalPlaces }: Money,
): string | null {
  const isStored =
    claim?.original_currency?.toLowerCase() === currency.toLowerCase() &&
    Number(claim.original_amount) === Number(amount);
  if (!isStored || !Number(claim.amount)) return null;
  return Number(claim.amount).toFixed(getDecimalPlaces(home));
}

/** What a purchase abroad comes to at home; nothing for one in the company's own currency. */
export function getConversion(
  { currency, amount, convertedAmount }: Purchase & Pick<ClaimValues, 'convertedAmount'>,
  money: Money,
) {
  const from = currency.toUpperCase();
  if (!money.hasForeign || !from || from === money.home) return null;
  const rate = Number(money.rates[`${from}_${money.home}`]) || 0;
  const product = Number(amount) * rate;
  const automatic = product > 0 ? product.toFixed(money.getDecimalPlaces(money.home)) : '';
  const result = convertedAmount ?? automatic;
  return {
    from,
    /** 0 when the service has none: the amount is then typed. */
    rate,
    automatic,
    amount: result,
    /** How far the typed amount lies above the automatic one. */
    difference: automatic ? Number(result) - Number(automatic) : 0,
  };
}

export type Conversion = NonNullable<ReturnType<typeof getConversion>>;

import type { Decimal, ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import type { ClaimValues } from './ClaimValues';

export type Money = {
  /** The company's currency. */
  home: string;
  /** Whether claims in other currencies are converted. */
  hasForeign: boolean;
  /** By currency pair, such as "USD_SAR". */
  rates: Record<string, Decimal>;
  /** The rates are still being loaded. */
  isRateAwaited?: boolean;
  getDecimalPlaces: (currency: string) => number;
  /** The claim that is being edited. */
  claim?: ExpenseClaimRecord | null;
};

type Purchase = Pick<ClaimValues, 'currency' | 'amount'>;

const isStored = ({ currency, amount }: Purchase, { claim }: Pick<Money, 'claim'>): boolean =>
  claim?.original_currency?.toLowerCase() === currency.toLowerCase() &&
  Number(claim.original_amount) === Number(amount);

/**
 * The converted amount of a stored claim. It applies as long as currency and amount are unchanged,
 * because rates may have changed since. Null when the current rate applies.
 */
export function getStoredAmount(
  purchase: Purchase,
  { home, claim, getDecimalPlaces }: Money,
): string | null {
  if (!isStored(purchase, { claim }) || !Number(claim?.amount)) return null;
  return Number(claim?.amount).toFixed(getDecimalPlaces(home));
}

/** Converts a purchase to the company's currency; null when it was paid in that currency. */
export function getConversion(
  { currency, amount, convertedAmount }: Purchase & Pick<ClaimValues, 'convertedAmount'>,
  money: Money,
) {
  const from = currency.toUpperCase();
  if (!money.hasForeign || !from || from === money.home) return null;
  const hasStoredRate = money.isRateAwaited && isStored({ currency, amount }, money);
  const rate =
    Number(
      hasStoredRate
        ? money.claim?.multi_currency?.exchange_rate
        : money.rates[`${from}_${money.home}`],
    ) || 0;
  const product = Number(amount) * rate;
  const automatic = product > 0 ? product.toFixed(money.getDecimalPlaces(money.home)) : '';
  const result = convertedAmount ?? automatic;
  return {
    from,
    /** 0 when the service has no rate. The converted amount then has to be typed. */
    rate,
    automatic,
    amount: result,
    /** The purchase can't be converted before the rates have loaded. */
    isAwaited: money.isRateAwaited === true && !hasStoredRate,
    /** By how much the typed amount exceeds the converted one. */
    difference: automatic ? Number(result) - Number(automatic) : 0,
  };
}

export type Conversion = NonNullable<ReturnType<typeof getConversion>>;

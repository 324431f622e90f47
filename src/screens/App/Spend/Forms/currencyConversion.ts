import type { Decimal, ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import type { ClaimValues } from './ClaimValues';

export type Money = {
  /** The company's currency. */
  home: string;
  /** Whether claims in other currencies are converted. */
  hasForeign: boolean;
  /** By "USD_SAR". */
  rates: Record<string, Decimal>;
  /** Nobody knows yet which rates there are. */
  isRateAwaited?: boolean;
  getDecimalPlaces: (currency: string) => number;
  /** The claim that is changed. */
  claim?: ExpenseClaimRecord | null;
};

type Purchase = Pick<ClaimValues, 'currency' | 'amount'>;

const isStored = ({ currency, amount }: Purchase, { claim }: Pick<Money, 'claim'>): boolean =>
  claim?.original_currency?.toLowerCase() === currency.toLowerCase() &&
  Number(claim.original_amount) === Number(amount);

/**
 * What a stored claim comes to at home, which holds for as long as nobody enters another purchase;
 * rates have changed since. Null when the rate decides.
 */
export function getStoredAmount(
  purchase: Purchase,
  { home, claim, getDecimalPlaces }: Money,
): string | null {
  if (!isStored(purchase, { claim }) || !Number(claim?.amount)) return null;
  return Number(claim?.amount).toFixed(getDecimalPlaces(home));
}

/** What a purchase abroad comes to at home; nothing for one in the company's own currency. */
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
    /** 0 when the service has none: the amount is then typed. */
    rate,
    automatic,
    amount: result,
    /** What it comes to can't be told before the rates are there. */
    isAwaited: money.isRateAwaited === true && !hasStoredRate,
    /** How far the typed amount lies above the automatic one. */
    difference: automatic ? Number(result) - Number(automatic) : 0,
  };
}

export type Conversion = NonNullable<ReturnType<typeof getConversion>>;

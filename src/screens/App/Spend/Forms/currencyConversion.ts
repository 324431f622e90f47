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

/** A claim keeps the rate at which it was entered. */
function getRate(currency: string, { home, rates, claim }: Money): number {
  const kept = claim?.original_currency?.toUpperCase() === currency;
  return (
    (kept && Number(claim.multi_currency?.exchange_rate)) ||
    Number(rates[`${currency}_${home}`]) ||
    0
  );
}

type Typed = Pick<ClaimValues, 'currency' | 'amount' | 'convertedAmount'>;

/** What a purchase abroad comes to at home; nothing for one in the company's own currency. */
export function getConversion({ currency, amount, convertedAmount }: Typed, money: Money) {
  const from = currency.toUpperCase();
  if (!money.hasForeign || !from || from === money.home) return null;
  const rate = getRate(from, money);
  const product = Number(amount) * rate;
  const automatic = product > 0 ? product.toFixed(money.getDecimalPlaces(money.home)) : '';
  const result = convertedAmount || automatic;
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

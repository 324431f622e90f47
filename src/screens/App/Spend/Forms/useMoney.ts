/*
 * Gathers what an amount field needs to know about currencies into one `Money` value. Two reads
 * follow each other: the currency list, wanted only if the user's organization has multi-currency
 * claims, and then the exchange rates for the codes found in that list. Both query results are
 * returned beside `money`, with their loading and error states intact.
 */
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useCurrencyListData, useFixRates } from '@/data/spend/referenceReads';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';
import type { Money } from './currencyConversion';

/** The currencies in which a claim can be entered, and their exchange rates. */
export function useMoney(claim: ExpenseClaimRecord | null | undefined) {
  const { code, isLoading, getDecimalPlaces } = useOrganizationCurrency();
  const hasForeign = useCurrentUser((user) =>
    Boolean(user?.organization?.spend_management?.sub_modules?.expense_claims?.multi_currency),
  );
  const currencies = useCurrencyListData(hasForeign);
  const { supported, account } = currencies.data ?? {};
  const codes = Object.values(supported ?? {}).map(({ name_i18n }) => name_i18n);
  const hasCodes = codes.length > 0;
  const rates = useFixRates(hasForeign && hasCodes, codes, [
    account?.name_i18n || SAR_CURRENCY_CODE,
  ]);
  // The claim's own currency wins over the organization's. When the currency list arrives without
  // codes, no rates are requested, so the list's arrival alone has to end the wait.
  const money: Money = {
    home: (claim?.currency || code).toUpperCase(),
    hasForeign,
    rates: rates.data ?? {},
    isRateAwaited: hasForeign && !(hasCodes ? rates.data : currencies.data),
    getDecimalPlaces,
    claim,
  };
  return {
    money,
    /** While it loads, `money.home` is only a guess; if that fails, the guess counts. */
    isHomeKnown: !isLoading || Boolean(claim?.currency),
    currencies,
    rates,
  };
}

export type MoneySources = Pick<ReturnType<typeof useMoney>, 'currencies' | 'rates'>;

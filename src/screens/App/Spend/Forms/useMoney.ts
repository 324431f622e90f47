import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useCurrencyListData, useFixRates } from '@/data/spend/referenceReads';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';
import type { Money } from './currencyConversion';

/** In which currencies a claim can be entered, and what they are worth. */
export function useMoney(claim: ExpenseClaimRecord | null | undefined): Money {
  const { code, getDecimalPlaces } = useOrganizationCurrency();
  const hasForeign = useCurrentUser((user) =>
    Boolean(user?.organization?.spend_management?.sub_modules?.expense_claims?.multi_currency),
  );
  const { data } = useCurrencyListData(hasForeign);
  const codes = Object.values(data?.supported ?? {}).map(({ name_i18n }) => name_i18n);
  const { data: rates = {} } = useFixRates(hasForeign && codes.length > 0, codes, [
    data?.account?.name_i18n || SAR_CURRENCY_CODE,
  ]);
  const home = (claim?.currency || code).toUpperCase();
  return { home, hasForeign, rates, getDecimalPlaces, claim };
}

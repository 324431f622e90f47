import type { UseQueryOptions } from '@tanstack/react-query';
import { handleApi } from '@/core/http/handleApi';
import { HALF_AN_HOUR, ONE_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { useQuery } from '@/core/query/useQuery';

export type FinanceCurrency = {
  code: string;
  symbol_i18n?: string | null;
  decimal_places?: number | null;
};

export type OrganizationCurrencyType = {
  currency_type?: string | null;
  currency_type_i18n?: string | null;
};

type QuerySettings<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>;

async function fetchOrganizationCurrencyType(): Promise<OrganizationCurrencyType | null> {
  const answer = await handleApi<{ data?: { organization?: OrganizationCurrencyType } }>({
    url: '/organizations',
    method: 'GET',
    params: { only_currency_type: true },
    isUnasked: true,
  });
  return answer?.data?.organization ?? null;
}

export const getOrganizationCurrencyTypeQueryOptions = () => ({
  queryKey: QueryKeys.company.currencyType(),
  queryFn: fetchOrganizationCurrencyType,
  staleTime: HALF_AN_HOUR,
  // Forms would otherwise start with riyals and two decimals until it has loaded again.
  gcTime: Number.POSITIVE_INFINITY,
});

export function useOrganizationCurrencyTypeQuery(
  settings?: QuerySettings<OrganizationCurrencyType | null>,
) {
  return useQuery<OrganizationCurrencyType | null>({
    ...getOrganizationCurrencyTypeQueryOptions(),
    ...settings,
  });
}

export async function fetchFinanceCurrencies(): Promise<FinanceCurrency[]> {
  const answer = await handleApi<{ data?: { currencies?: FinanceCurrency[] } }>({
    url: '/finance/currencies',
    method: 'GET',
    isUnasked: true,
  });
  return answer?.data?.currencies ?? [];
}

const currencyListQuery = {
  queryKey: QueryKeys.finance.currencies(),
  queryFn: fetchFinanceCurrencies,
  staleTime: ONE_HOUR,
  // `getCurrencyFromCache` needs the list also while no component uses the query.
  gcTime: Number.POSITIVE_INFINITY,
};

export function useCurrencyListQuery(settings?: QuerySettings<FinanceCurrency[]>) {
  return useQuery<FinanceCurrency[]>({ ...currencyListQuery, ...settings });
}

/**
 * Loads the currencies that amounts are formatted with, so that the first screen shows them
 * correctly. Signing in waits for this, so failed requests aren't repeated here; a screen that
 * needs a list requests it again.
 */
export async function loadOrganizationCurrencyData(): Promise<void> {
  await Promise.all([
    queryClient.prefetchQuery({ ...getOrganizationCurrencyTypeQueryOptions(), retry: false }),
    queryClient.prefetchQuery({ ...currencyListQuery, retry: false }),
  ]);
}

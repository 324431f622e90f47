/*
 * Loads constants, categories, exchange rates and employees as cached queries, which count as
 * fresh for half an hour and take `enabled` from the caller. Constants and categories come from
 * the spend service, the others through `apiGet`. Missing data becomes an empty object or list, so
 * that a finished load never yields undefined.
 */
import { apiGet } from '@/core/http/handleApi';
import { HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { callSpend } from './callSpend';
import type { EmployeeListEntry, FxRates, SpendCategory, SpendConstants } from './SpendReference';

const { expense } = QueryKeys;

/**
 * The mapped type keeps the parts optional, so a caller names just those it wants, and a misspelt
 * one doesn't compile.
 */
const readConstants = async (filters: { [Part in keyof SpendConstants]: true }) => {
  const { data } = await callSpend<SpendConstants>('POST', '/v1/constants', { data: { filters } });
  return data ?? {};
};

/** The currencies in which a purchase can be entered. */
export const useCurrencyListData = (enabled: boolean) =>
  useQuery({
    queryKey: expense.currencyData(enabled),
    queryFn: async () => (await readConstants({ currency: true })).currency ?? {},
    enabled,
    staleTime: HALF_AN_HOUR,
  });

/** The states by which lists can be filtered. */
export const useExpenseFilterData = (enabled: boolean) =>
  useQuery({
    queryKey: expense.filterData(),
    queryFn: () => readConstants({ expense_claim: true, expense_report: true }),
    enabled,
    staleTime: HALF_AN_HOUR,
  });

export const useSpendCategories = (enabled = true) =>
  useQuery({
    queryKey: expense.spendCategories(),
    queryFn: async () => {
      type Answer = { spend_categories?: SpendCategory[] | Record<string, SpendCategory> };
      const { data } = await callSpend<Answer>('GET', '/v2/spend_categories');
      // Accepts a list as well as a record. Integer-like keys come in ascending order: a record
      // with the keys 7 and 3 yields 3 first.
      return Object.values(data?.spend_categories ?? {});
    },
    enabled,
    staleTime: HALF_AN_HOUR,
  });

/** Exchange rates by currency pair, such as "USD_SAR". */
export const useFixRates = (enabled: boolean, from: readonly string[], to: readonly string[]) =>
  useQuery({
    queryKey: expense.fixRatesData(enabled, from, to),
    queryFn: async () => {
      // `['USD', 'EUR']` is sent as "USD,EUR". The same lists go into the query key, in the order
      // given.
      const { data } = await apiGet<{ data?: FxRates }>('/fx_rates', {
        input_currencies: from.join(','),
        output_currencies: to.join(','),
      });
      return data?.rates ?? {};
    },
    enabled,
    staleTime: HALF_AN_HOUR,
  });

/** All employees of the company. */
export const useAllEmployeeData = (enabled: boolean) =>
  useQuery({
    queryKey: expense.allEmployeeData(),
    queryFn: async () => {
      type Answer = { data?: { employees?: EmployeeListEntry[] } };
      return (await apiGet<Answer>('/employees/get_all')).data?.employees ?? [];
    },
    enabled,
    staleTime: HALF_AN_HOUR,
  });

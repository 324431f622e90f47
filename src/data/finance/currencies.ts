import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import { type Amount, formatAmount, SAR_CURRENCY_CODE, SAR_DECIMAL_PLACES } from '@/utils/amounts';
import type { FinanceCurrency, OrganizationCurrencyType } from './currencyQueries';

type Code = string | null | undefined;
type CurrencyList = readonly FinanceCurrency[];

const known = new Map<string, FinanceCurrency>();
whenPersonLeaves(() => known.clear());

/** Currencies are cached by code, because long lists format an amount in every row. */
export function getCurrencyFromCache(code: string, list?: CurrencyList): FinanceCurrency | null {
  const name = code.toUpperCase();
  if (!known.has(name)) {
    const currencies =
      list ?? queryClient.getQueryData<FinanceCurrency[]>(QueryKeys.finance.currencies()) ?? [];
    for (const currency of currencies) {
      if (currency.code) known.set(currency.code.toUpperCase(), currency);
    }
  }
  return known.get(name) ?? null;
}

export function getCurrencySymbol(code: Code, preferred?: string | null, list?: CurrencyList) {
  if (!code) return '';
  if (preferred) return preferred;
  const currency = getCurrencyFromCache(code, list);
  return currency?.symbol_i18n || currency?.code || code;
}

export function resolveCurrencyDecimalPlaces(code: Code, list?: CurrencyList): number {
  const places = code ? getCurrencyFromCache(code, list)?.decimal_places : undefined;
  return typeof places === 'number' ? places : SAR_DECIMAL_PLACES;
}

export function getOrganizationCurrencyCode(answer: OrganizationCurrencyType | null | undefined) {
  return answer?.currency_type?.toUpperCase() || SAR_CURRENCY_CODE;
}

/** The currency in which the company pays. It is loaded before the first screen; if that fails, SAR. */
export const getPaidCurrencyCode = () =>
  getOrganizationCurrencyCode(queryClient.getQueryData(QueryKeys.company.currencyType()));

export function getOrganizationCurrencySymbol(answer: OrganizationCurrencyType | null | undefined) {
  return getCurrencySymbol(getOrganizationCurrencyCode(answer), answer?.currency_type_i18n);
}

/** "1,234.50 SAR", with `code` unchanged. "--" when there is no amount. */
export function formatAmountWithCurrencyCode(
  value: Amount,
  code: Code,
  decimalPlaces = resolveCurrencyDecimalPlaces(code),
): string {
  if (value === null || value === undefined || value === '') return '--';
  return [formatAmount(value, decimalPlaces), code].filter(Boolean).join(' ');
}

/**
 * Like `formatAmountWithCurrencyCode`, with the currency's symbol or short name instead of its
 * code.
 */
export function formatAmountWithCurrencySymbol(
  value: Amount,
  code?: Code,
  list?: CurrencyList,
): string {
  return formatAmountWithCurrencyCode(
    value,
    getCurrencySymbol(code, undefined, list),
    resolveCurrencyDecimalPlaces(code, list),
  );
}

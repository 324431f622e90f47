/*
 * Combines the organisation's currency type and the currency list, both from the query cache, into
 * one set of formatting and validation functions. Each of them resolves decimal places through
 * `getDecimalPlaces`, so an amount is shown and validated with the same precision. Until the
 * currency type has loaded, or when it names none, SAR is the organisation's code.
 */
import {
  type Amount,
  formatAmount,
  getAmountValidationRegex,
  getDecimalPlacesValidationMessage,
  SAR_CURRENCY_CODE,
  SAR_UNICODE_SYMBOL,
  validateAmountString,
} from '@/utils/amounts';
import {
  formatAmountWithCurrencyCode,
  getCurrencySymbol,
  getOrganizationCurrencyCode,
  getOrganizationCurrencySymbol,
  resolveCurrencyDecimalPlaces,
} from './currencies';
import { useCurrencyListQuery, useOrganizationCurrencyTypeQuery } from './currencyQueries';

/** Absent or null stands for the organisation's currency. */
type Code = string | null | undefined;

/**
 * Lookups go by code, so the riyal sign would match no currency. Other values pass unchanged.
 */
const withoutSign = (code: Code) => (code === SAR_UNICODE_SYMBOL ? SAR_CURRENCY_CODE : code);

/**
 * Formats and validates amounts in the organisation's currency, or in one that the caller passes.
 */
export function useOrganizationCurrency() {
  const organization = useOrganizationCurrencyTypeQuery();
  const currencies = useCurrencyListQuery();
  // An empty list isn't nullish, so `getCurrencyFromCache` searches it instead of the query cache.
  // While the list loads, a currency not yet known gets its code as symbol and SAR's decimals.
  const list = currencies.data ?? [];
  const organizationCode = getOrganizationCurrencyCode(organization.data);
  const getDecimalPlaces = (code?: Code) =>
    resolveCurrencyDecimalPlaces(code ?? organizationCode, list);

  return {
    code: organizationCode,
    symbol: getOrganizationCurrencySymbol(organization.data),
    decimalPlaces: getDecimalPlaces(),
    isReady: !organization.isLoading && Boolean(organization.data),
    isLoading: organization.isLoading || currencies.isLoading,
    getDecimalPlaces,
    formatAmount: (value: Amount, code?: Code) => formatAmount(value, getDecimalPlaces(code)),
    /** `null` as code leaves the symbol out. */
    formatAmountWithCurrencySymbol: (value: Amount, code: string | null = organizationCode) => {
      // The default replaces only `undefined`. With `null` the symbol is empty and dropped, but
      // the decimals still come from the organisation: 5 becomes "5.000" if it uses KWD with three
      // places.
      const currency = withoutSign(code);
      const symbol = getCurrencySymbol(currency, undefined, list);
      return formatAmountWithCurrencyCode(value, symbol, getDecimalPlaces(currency));
    },
    formatAmountWithCurrencyCode: (value: Amount, code: string | null = organizationCode) => {
      const currency = withoutSign(code);
      return formatAmountWithCurrencyCode(value, currency, getDecimalPlaces(currency));
    },
    validateAmount: (text: string, code?: Code) =>
      validateAmountString(text, getDecimalPlaces(code)),
    getValidationMessage: (code?: Code) =>
      getDecimalPlacesValidationMessage(getDecimalPlaces(code)),
    getAmountRegex: (code?: Code) => getAmountValidationRegex(getDecimalPlaces(code)),
    getCurrencySymbol: (code: Code, preferred?: string | null) =>
      getCurrencySymbol(code, preferred, list),
  };
}

export type OrganizationCurrencyInfo = ReturnType<typeof useOrganizationCurrency>;

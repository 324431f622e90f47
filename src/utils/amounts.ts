import { t, tText } from '@/i18n/i18n';

export const SAR_CURRENCY_CODE = 'SAR';
export const SAR_DECIMAL_PLACES = 2;
/** The riyal symbol, which only the font "Riyal-Symbol" has; U+FDFC is a different one. */
export const SAR_UNICODE_SYMBOL = '\u{65020}';

export type Amount = number | string | null | undefined;

const formatters = new Map<number, Intl.NumberFormat>();

/** Cached, since creating a formatter is slow and lists format hundreds of amounts. */
function getFormatter(decimalPlaces: number): Intl.NumberFormat {
  let formatter = formatters.get(decimalPlaces);
  if (!formatter) {
    formatter = new Intl.NumberFormat('en-US', {
      minimumFractionDigits: decimalPlaces,
      maximumFractionDigits: decimalPlaces,
    });
    formatters.set(decimalPlaces, formatter);
  }
  return formatter;
}

/**
 * "1,234.50", the same in both languages. A text is returned unchanged, since it is already
 * formatted.
 */
export function formatAmount(value: Amount, decimalPlaces = SAR_DECIMAL_PLACES): string {
  if (typeof value === 'string' && value !== '') return value;
  return getFormatter(decimalPlaces).format(Number(value) || 0);
}

export function getAmountValidationRegex(decimalPlaces: number): RegExp {
  return decimalPlaces === 0 ? /^[0-9]+$/ : new RegExp(`^[0-9]+(\\.[0-9]{1,${decimalPlaces}})?$`);
}

/** A typed amount is above zero and has no more decimals than its currency. */
export function validateAmountString(value: number | string, decimalPlaces: number): boolean {
  return getAmountValidationRegex(decimalPlaces).test(String(value)) && Number(value) > 0;
}

export function getDecimalPlacesValidationMessage(count: number): string {
  if (count === 2) return t('communication.enter_a_valid_number_with_up_to_2_decimal_places');
  return tText('communication.enter_a_valid_number_with_up_to_n_decimal_places', {
    count,
    defaultText: `Enter a valid number with up to ${count} decimal places`,
  });
}

/*
 * Turns the values of a claim form into messages by field, where an absent field has no fault.
 * Small finders each judge one concern, and findClaimFaults merges their results. The faults of a
 * conversion rest on getConversion, and isConversionRefused asks the same finder, so both judge by
 * the same rules.
 */
import { t } from '@/i18n/i18n';
import { getDecimalPlacesValidationMessage, validateAmountString } from '@/utils/amounts';
import type { ClaimValues } from './ClaimValues';
import { getConversion, type Money } from './currencyConversion';

const LEAST = 0.1;
const MOST = 1_000_000_000;
const LONGEST_NAME = 50;

/**
 * The order of the checks matters. Number('') is 0, so an empty text has to be caught before the
 * minimum, and NaN would pass both comparisons. The limits themselves are allowed: 0.1 and
 * 1000000000 are accepted.
 */
function findAmountFault(text: string, decimalPlaces: number): string | undefined {
  const amount = Number(text);
  if (!text.trim()) return t('spend.label.required');
  if (Number.isNaN(amount)) return t('Must_be_a_number');
  if (amount < LEAST) return t('min_value_msg', { min: LEAST });
  if (amount > MOST) return t('must_be_less_than', { max: MOST });
  // Checks the number and not the text: "5." and ".5" are valid.
  if (validateAmountString(amount, decimalPlaces)) return undefined;
  return getDecimalPlacesValidationMessage(decimalPlaces);
}

/**
 * Measured after trimming, because the trimmed name is what gets sent.
 */
function findMerchantFault(merchant: string): string | undefined {
  const { length } = merchant.trim();
  if (length === 0) return t('spend.label.required');
  return length > LONGEST_NAME ? t('max_length', { max: LONGEST_NAME }) : undefined;
}

type ConversionValues = Pick<
  ClaimValues,
  'currency' | 'amount' | 'convertedAmount' | 'adjustmentReason' | 'isReasonEntered'
>;

function findConversionFaults(
  values: ConversionValues,
  money: Money,
): Partial<Record<keyof ClaimValues, string>> {
  const conversion = getConversion(values, money);
  if (!conversion) return {};
  const { amount, difference, isAwaited } = conversion;
  const decimalPlaces = money.getDecimalPlaces(money.home);
  // A typed 380 against a computed 375.00 passes without a reason until isReasonEntered is set.
  const lacksReason = difference !== 0 && values.isReasonEntered && !values.adjustmentReason.trim();
  return {
    convertedAmount:
      isAwaited || validateAmountString(amount, decimalPlaces)
        ? undefined
        : getDecimalPlacesValidationMessage(decimalPlaces),
    adjustmentReason: lacksReason ? t('spend.feedback.reason_for_adjustment') : undefined,
  };
}

/** Whether an error is already shown for the converted amount or the reason. */
export function isConversionRefused(values: ConversionValues, money: Money): boolean {
  // A converted amount that is empty or was never typed doesn't count here, although
  // findClaimFaults reports it. A missing reason does count.
  const { convertedAmount, adjustmentReason } = findConversionFaults(values, money);
  return Boolean(adjustmentReason || (convertedAmount && values.convertedAmount));
}

/** The errors that prevent a claim from being sent, by field. */
export function findClaimFaults(
  values: ClaimValues,
  money: Money,
): Partial<Record<keyof ClaimValues, string>> {
  // The amount is checked in the currency it was paid in, so 9.5 is refused for one without
  // decimals.
  const currency = money.hasForeign ? values.currency : money.home;
  const faults = {
    purchaseDay: values.purchaseDay ? undefined : t('spend.label.required'),
    amount: findAmountFault(values.amount, money.getDecimalPlaces(currency)),
    categoryId: values.categoryId === '' ? t('spend.label.required') : undefined,
    merchant: findMerchantFault(values.merchant),
    ...findConversionFaults(values, money),
  };
  // Fields without a message have to go, because toResolver takes any remaining entry for an
  // error.
  return Object.fromEntries(Object.entries(faults).filter(([, fault]) => fault));
}

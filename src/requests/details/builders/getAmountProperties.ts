import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TranslationKey } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';

/**
 * Returns the row for an amount in the employee's currency. Zero is shown; without a valid number
 * there is no row.
 */
export function getAmountProperties(
  { employee }: RequestDetails,
  labelKey: TranslationKey,
  amount: number | string | null | undefined,
): RequestDetailsProperty[] {
  const value = amount === '' ? Number.NaN : Number(amount ?? Number.NaN);
  if (!Number.isFinite(value)) return [];
  return [{ type: 'money', labelKey, value, currencyCode: employee?.currency?.code }];
}

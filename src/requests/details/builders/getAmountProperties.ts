import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TranslationKey } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';

/** An amount in the currency of the one who asks. Zero is one, a text that is no number isn't. */
export function getAmountProperties(
  { employee }: RequestDetails,
  labelKey: TranslationKey,
  amount: number | string | null | undefined,
): RequestDetailsProperty[] {
  const value = amount === '' ? Number.NaN : Number(amount ?? Number.NaN);
  if (!Number.isFinite(value)) return [];
  return [{ type: 'money', labelKey, value, currencyCode: employee?.currency?.code }];
}

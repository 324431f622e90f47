/*
 * Supplies getCardLine with the current translation and the organization's money formatter, so
 * that a component can turn facts into lines in their given order.
 */
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { useTranslation } from '@/i18n/useTranslation';
import type { RequestDetailsProperty } from '@/requests/details/properties/RequestDetailsProperty';
import { getCardLine } from './getCardLine';

export function useCardLines(facts: readonly RequestDetailsProperty[]) {
  const { t } = useTranslation();
  const { formatAmountWithCurrencySymbol } = useOrganizationCurrency();
  // A missing currency code is passed on as null.
  return facts.map((fact) =>
    getCardLine(fact, t, (amount, code) => formatAmountWithCurrencySymbol(amount, code ?? null)),
  );
}

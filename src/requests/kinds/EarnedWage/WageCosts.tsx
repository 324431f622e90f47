/*
 * Recalculates the amount, fee and total on each render from the text typed so far, so the costs
 * follow the input without any state of their own.
 */
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { getWageServiceFee } from '@/data/wageAccess/getWageServiceFee';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';

/** What is deducted from the next salary: the amount and the fee. */
export function WageCosts({ amount }: { amount: string }) {
  const { t } = useTranslation();
  const { formatAmountWithCurrencySymbol: format } = useOrganizationCurrency();
  // Empty or non-numeric text becomes 0 and a negative number is raised to 0, so no NaN or
  // negative cost is shown: 'abc' and '-50' both give 0, '120.5' gives 120.5.
  const value = Math.max(Number(amount) || 0, 0);
  const fee = getWageServiceFee(value);
  return (
    <FormSection>
      <DetailRowItem isLast title={t('label.requested_amount')} value={format(value)} />
      <DetailRowItem isLast title={t('label.service_fees_incl_vat')} value={format(fee)} />
      <Separator />
      <DetailRowItem isLast title={t('label.total_ded')} value={format(value + fee)} />
    </FormSection>
  );
}

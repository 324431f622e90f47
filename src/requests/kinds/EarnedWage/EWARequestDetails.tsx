/*
 * Shows a filed wage request as three figures: the amount, the fee and their sum. The fee is
 * computed here from the amount by the same function that the form's cost section uses, not read
 * from the request.
 */
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { getWageServiceFee } from '@/data/wageAccess/getWageServiceFee';
import { useTranslation } from '@/i18n/useTranslation';
import { AmountsSection } from '../../details/blocks/AmountsSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';

/** Wages that an employee has earned and wants before payday, and the fee for that. */
export default function EWARequestDetails() {
  const { t } = useTranslation();
  const { id, amount } = useOpenRequest().details;
  const { code } = useOrganizationCurrency();
  // The total converts the amount with Number before adding, since a text would be joined instead:
  // '200' and a fee of 10 give 210, not '20010'. An amount that is missing or no number counts as
  // 0.
  const fee = getWageServiceFee(amount);
  return (
    <RequestViewFrame typeLabels={[t('label.earned_salary')]} number={id}>
      <AmountsSection
        currencyCode={code}
        amounts={[
          { labelKey: 'label.requested_amount', value: amount },
          { labelKey: 'label.service_fees_incl_vat', value: fee },
        ]}
        total={{ labelKey: 'label.total_amount', value: (Number(amount) || 0) + fee }}
      />
    </RequestViewFrame>
  );
}

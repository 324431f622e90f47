/*
 * Shows an earned-wage request as three amounts: what was asked for, the service fee and, below a
 * separator, their sum. The amount comes from the open request, the fee is worked out from it
 * here, and the organization's currency applies to all three.
 */
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { getWageServiceFee } from '@/data/wageAccess/getWageServiceFee';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsSection } from '../blocks/RequestsV2DetailsSection';
import { useOpenRequest } from '../OpenRequestContext';
import { RequestsV2DetailsPropertiesRenderer } from '../properties/RequestsV2DetailsPropertiesRenderer';
import { RequestViewFrame } from '../RequestViewFrame';

/** A part of the salary that was earned already, and what it costs to have it early. */
export default function EarnedWageRequestDetails() {
  const { t } = useTranslation();
  const { id, amount } = useOpenRequest().details;
  const { code: currencyCode } = useOrganizationCurrency();
  const fee = getWageServiceFee(amount);
  // The amount is made a number before adding, since a text would be joined instead: '500' and a
  // fee of 15 must give 515, not '50015'. A missing or unreadable amount counts as 0, which leaves
  // the fee alone as the total.
  const total = (Number(amount) || 0) + fee;
  // Shared by the three rows so that they can't differ in currency. `as const` keeps `type` as the
  // literal 'money' instead of widening it to string.
  const money = { type: 'money', currencyCode } as const;
  return (
    <RequestViewFrame typeLabel={t('label.earned_salary')} number={id}>
      <RequestsV2DetailsSection>
        <RequestsV2DetailsPropertiesRenderer
          items={[
            { ...money, labelKey: 'label.requested_amount', value: amount },
            { ...money, labelKey: 'label.service_fees_incl_vat', value: fee },
          ]}
        />
        <Separator />
        <RequestsV2DetailsPropertiesRenderer
          items={[{ ...money, labelKey: 'label.total_amount', value: total }]}
        />
      </RequestsV2DetailsSection>
    </RequestViewFrame>
  );
}

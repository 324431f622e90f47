/*
 * Shows a submitted expense claim: its total on top, then the claimed items in a numbered section,
 * then the reason. The claim is read from the request that is open in the context, so the
 * component takes no props and can only work below the provider of that context.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { SeparatedEntries } from '../../details/blocks/SeparatedEntries';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { ClaimedItem, type ClaimedItemFacts } from './ClaimedItem';

export default function ExpenseClaimRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The type argument only describes the expected list; nothing is checked at run time.
  const claim = getRequestSource<{ ecr_items: ClaimedItemFacts[] | null }>(details);
  // A null list becomes an empty one, so the section title ends in "(0)" and the mapping below
  // still works.
  const items = claim.ecr_items ?? [];
  // The position serves as both the key and the visible number: index 0 gives number 1, index 1
  // gives number 2.
  return (
    <RequestViewFrame
      typeLabels={[t('expenseClaim')]}
      facts={[
        {
          type: 'money',
          labelKey: 'totalExpenseClaim',
          value: claim.total,
          currencyCode: SAR_CURRENCY_CODE,
        },
      ]}
    >
      <RequestsV2DetailsSection title={`${t('itemDetails')} (${items.length})`}>
        <SeparatedEntries
          items={items.map((item, index) => ({ item, number: index + 1 }))}
          getKey={({ number }) => String(number)}
          renderItem={(entry) => <ClaimedItem {...entry} />}
        />
      </RequestsV2DetailsSection>
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
    </RequestViewFrame>
  );
}

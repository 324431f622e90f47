/*
 * Shows a delegation as a person in the card, followed by the reason and the period.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import type { DelegationFacts } from '@/requests/kinds/Delegation/delegationProperties';
import { DelegationDurationView } from './DelegationDurationView';

/**
 * The request is read from the context, so the component takes no props and must be rendered where
 * useOpenRequest has a request.
 */
export default function DelegationDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The person under the "delegationTo" label is the delegator field. Both dates go on unchanged,
  // so DelegationDurationView has to deal with missing ones.
  const { delegator, from_date, to_date } = getRequestSource<DelegationFacts>(details);
  return (
    <RequestViewFrame
      typeLabels={[t('delegation')]}
      facts={[{ type: 'person', labelKey: 'delegationTo', value: delegator }]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <DelegationDurationView from_date={from_date} to_date={to_date} />
    </RequestViewFrame>
  );
}

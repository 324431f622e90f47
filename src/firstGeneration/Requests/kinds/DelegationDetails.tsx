/*
 * Lays out an open delegation request: the delegator as a person in the frame's facts, then the
 * reason, then the length and the dates. It takes no props, because the request comes from the
 * surrounding context and getFacts reads the delegation's own fields from it.
 */
import dayjs from 'dayjs';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import type { DelegationFacts } from '@/requests/kinds/Delegation/delegationProperties';
import { DateBoxes } from '../details/DateBoxes';
import { DetailSubItemView } from '../details/DetailSubItemView';
import { DetailsSection } from '../details/DetailsSection';
import { getFacts } from './getFacts';

export default function DelegationDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // Both the count and DateBoxes use these two dates. From the 1st to the 4th the difference is 3,
  // and equal dates give 0. A missing date also gives 0.
  const { delegator, from_date: from, to_date: to } = getFacts<DelegationFacts>(details);
  // This look leaves out the last day.
  const days = from && to ? dayjs(to).diff(dayjs(from), 'day') : 0;
  return (
    <RequestViewFrame
      page="DelegationDetails"
      typeLabels={[t('delegation')]}
      facts={[{ type: 'person', labelKey: 'delegationTo', value: delegator }]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <DetailsSection>
        <DetailSubItemView
          Icon="clock"
          label={t('delegation_duration')}
          value={`${days} ${t(days > 1 ? 'create_label.days' : 'label.day')}`}
        />
        <DateBoxes from={from} to={to} />
      </DetailsSection>
    </RequestViewFrame>
  );
}

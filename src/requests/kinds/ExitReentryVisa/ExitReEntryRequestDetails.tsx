import { getRequestSource } from '@/data/requests/getRequestSource';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';

export default function ExitReEntryRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const visa = getRequestSource<TravelNeeds>(details);
  return (
    <RequestViewFrame page="ExitReEntryRequestDetails" typeLabels={[t('exitReentryVisa')]}>
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      <RequestsV2DetailsPropertiesSection
        title={t('exitReentryVisa')}
        items={withDashes([
          { type: 'text', labelKey: 'type', value: visa.entry_type_i18n },
          { type: 'months', labelKey: 'visaPeriod', value: visa.period },
          { type: 'date', labelKey: 'neededBefore', value: visa.apply_date },
        ])}
      />
      {visa.require_ticket ? (
        <RequestsV2DetailsPropertiesSection
          title={t('flightTicket')}
          items={getTicketFacts(visa.ticket_info)}
        />
      ) : null}
    </RequestViewFrame>
  );
}

function getTicketFacts(ticket: TravelNeeds['ticket_info'] | undefined): RequestDetailsProperty[] {
  const travellers = ticket?.family_details ?? [];
  return [
    ...withDashes([
      { type: 'date', labelKey: 'departureDate', value: ticket?.leaving_date },
      { type: 'date', labelKey: 'returnDate', value: ticket?.returning_date },
    ]),
    ...(travellers.length > 0
      ? [
          {
            type: 'badges',
            labelKey: 'familyMembers',
            badges: travellers.map(({ name }) => ({ text: name ?? '' })),
          } as const,
        ]
      : []),
  ];
}

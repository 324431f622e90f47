import { getRequestSource } from '@/data/requests/getRequestSource';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { getTripTicketProperties } from '../../details/builders/getTripTicketProperties';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';

export default function ExitReEntryRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const visa = getRequestSource<TravelNeeds>(details);
  return (
    <RequestViewFrame typeLabels={[t('exitReentryVisa')]}>
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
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
          items={getTripTicketProperties(visa.ticket_info)}
        />
      ) : null}
    </RequestViewFrame>
  );
}

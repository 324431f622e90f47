/*
 * Renders the details of a business trip request: a summary, then sections for the trip, the
 * ticket, the visa and the reason. The request comes from the open-request context and goes
 * unchanged to one builder per part, which returns the properties to show. Just the summary
 * builder is given `t`, because it needs the translated name of the request type, whereas the
 * others work from the request alone.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { getExitReEntryVisaProperties } from '../../details/builders/getExitReEntryVisaProperties';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { getRequestTicketInfoProperties } from '../../details/builders/ticketProperties';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import {
  getBusinessTripDetailsProperties,
  getBusinessTripSummaryProperties,
} from './businessTripProperties';

export default function BusinessTripRequestDetailsInfoScreen() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // No section is left out here when its list is empty; that case is up to the section component.
  return (
    <RequestDetailsFrame summary={getBusinessTripSummaryProperties(details, t)}>
      <RequestsV2DetailsPropertiesSection
        title={t('label.trip_details')}
        items={getBusinessTripDetailsProperties(details)}
      />
      <RequestsV2DetailsPropertiesSection
        title={t('label.ticket_details')}
        items={getRequestTicketInfoProperties(details)}
      />
      <RequestsV2DetailsPropertiesSection
        title={t('exit_reEntry_visa')}
        items={getExitReEntryVisaProperties(details)}
      />
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
    </RequestDetailsFrame>
  );
}

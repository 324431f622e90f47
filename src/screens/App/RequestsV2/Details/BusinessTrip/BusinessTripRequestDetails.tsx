/*
 * Shows a business trip request as a summary in the frame, followed by three titled lists of facts
 * and the reason. Summary, lists and reason are computed during render from the one `details`
 * object of the open request, so they describe the same state of it.
 */
import { RequestsV2DetailsPropertiesSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsReasonSection';
import { getExitReEntryVisaProperties } from '@/components/Requests/Details/builders/getExitReEntryVisaProperties';
import { getRequestReasonSectionProps } from '@/components/Requests/Details/builders/getRequestReasonSectionProps';
import { getRequestTicketInfoProperties } from '@/components/Requests/Details/builders/ticketProperties';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import { RequestDetailsFrame } from '@/components/Requests/Details/RequestDetailsFrame';
import { useTranslation } from '@/i18n/useTranslation';
import {
  getBusinessTripDetailsProperties,
  getBusinessTripSummaryProperties,
} from './businessTripProperties';

export default function BusinessTripRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // No condition guards the three lists: a trip without a ticket or a visa still mounts their
  // sections with whatever the builders return. Leaving a row out is therefore up to the builder,
  // not to this layout.
  return (
    <RequestDetailsFrame
      page="BusinessTripRequestDetails"
      summary={getBusinessTripSummaryProperties(details, t)}
    >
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

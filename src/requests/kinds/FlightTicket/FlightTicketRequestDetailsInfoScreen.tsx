/*
 * Shows a submitted flight ticket request, read only from the request that is open in the
 * surrounding context. The property builders turn its details into items for the summary and for
 * the ticket, dependents, traveller and contact sections; the sections only display them. Tasks
 * skip the builders and come straight from the request's source, and the reason section gets its
 * props from a builder shared with other kinds of requests.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsTasksSection } from '../../details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import { RequestCorrectionBanner } from '../../workflow/RequestCorrectionBanner';
import type { FlightTicketFacts } from './FlightTicketFacts';
import {
  getFlightTicketContactProperties,
  getFlightTicketDetailsProperties,
  getFlightTicketSummaryProperties,
} from './flightTicketProperties';
import { RequestsV2DetailsDependentsSection } from './RequestsV2DetailsDependentsSection';
import {
  getFlightTicketDependentsProperties,
  getFlightTicketTravelerProperties,
} from './travelerProperties';

/**
 * Takes no props, so it must be rendered inside the provider that `useOpenRequest` reads from.
 */
export default function FlightTicketRequestDetailsInfoScreen() {
  // Handed to the builders because they are plain functions and can't call the hook themselves.
  // The contact builder works without it.
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  return (
    <RequestDetailsFrame
      notice={<RequestCorrectionBanner request={details} />}
      summary={getFlightTicketSummaryProperties(details, t)}
    >
      <RequestsV2DetailsPropertiesSection
        title={t('label.ticket_details')}
        items={getFlightTicketDetailsProperties(details, t)}
      />
      <RequestsV2DetailsDependentsSection
        dependents={getFlightTicketDependentsProperties(details, t)}
      />
      <RequestsV2DetailsPropertiesSection
        title={t('label.traveler_information')}
        items={getFlightTicketTravelerProperties(details, t)}
      />
      <RequestsV2DetailsPropertiesSection
        title={t('label.contact_information')}
        items={getFlightTicketContactProperties(details)}
      />
      <RequestsV2DetailsTasksSection tasks={getRequestSource<FlightTicketFacts>(details).tasks} />
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
    </RequestDetailsFrame>
  );
}

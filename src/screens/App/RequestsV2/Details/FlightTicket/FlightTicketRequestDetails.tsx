/*
 * Shows a flight ticket request as a summary followed by the ticket, the dependents, the traveler,
 * the contact, the tasks and the reason. Rows are built anew on each render from the open request
 * by pure-looking builder calls, and the section components draw them. No state is kept here, so a
 * changed record shows up with the next render.
 */
import { RequestsV2DetailsPropertiesSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsTasksSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '@/components/Requests/Details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import { RequestDetailsFrame } from '@/components/Requests/Details/RequestDetailsFrame';
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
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

export default function FlightTicketRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // Dependents go to a section of their own through `dependents`, unlike the plain lists, which
  // take a title and `items`. `FlightTicketFacts` in the tasks line just types what
  // `getRequestSource` returns: the type argument is gone at run time and checks nothing.
  return (
    <RequestDetailsFrame
      page="FlightTicketRequestDetails"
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

/*
 * Composes the details of a business trip from one source object. Destination, amount and services
 * go into the card as facts; the reason, duration, flight ticket and visa follow as sections of
 * their own. The ticket and visa lines are built by shared helpers, so this component only decides
 * what they receive.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '@/requests/details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getExitReEntryVisaProperties } from '@/requests/details/builders/getExitReEntryVisaProperties';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { getTripTicketProperties } from '@/requests/details/builders/getTripTicketProperties';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import type { BusinessTripFacts } from '@/requests/kinds/BusinessTrip/businessTripProperties';
import { DateBoxes } from '../details/DateBoxes';
import { DetailSubItemView } from '../details/DetailSubItemView';
import { DetailsSection } from '../details/DetailsSection';

/**
 * The duration is built by hand from DetailSubItemView and DateBoxes rather than as a date-range
 * property, because it needs its own fallback: a missing number of days reads "--" before the
 * unit, while 0 stays 0.
 */
export default function BusinessTripRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The fields are optional in use here: a missing city leaves the destination undefined, and
  // missing additions give an empty badge list.
  const trip = getRequestSource<BusinessTripFacts & TravelNeeds>(details);
  // The currency comes from the employee, not from the trip. The end date prefers return_date and
  // falls back to to_date when it is null or undefined. The ticket section gets an empty list
  // unless require_ticket is set, even if ticket_info holds data.
  return (
    <RequestViewFrame
      typeLabels={[t('business_trip')]}
      facts={[
        { type: 'text', labelKey: 'destination', value: trip.business_trip_city?.name },
        {
          type: 'money',
          labelKey: 'total_amount',
          value: trip.total_amount,
          currencyCode: details.employee?.currency?.code,
        },
        {
          type: 'badges',
          labelKey: 'additional_services',
          badges: (trip.additions ?? []).map(({ text }) => ({ text: text ?? '' })),
        },
      ]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <DetailsSection>
        <DetailSubItemView
          Icon="clock"
          label={t('business_trip_duration')}
          value={`${trip.number_of_days ?? '--'} ${t('days')}`}
        />
        <DateBoxes from={trip.from_date} to={trip.return_date ?? trip.to_date} />
      </DetailsSection>
      <RequestsV2DetailsPropertiesSection
        title={t('flightTicket')}
        items={trip.require_ticket ? getTripTicketProperties(trip.ticket_info) : []}
      />
      <RequestsV2DetailsPropertiesSection
        title={t('exit_reEntry_visa')}
        // `trip` already contains the data of both the cancellation and the cancelled trip.
        items={getExitReEntryVisaProperties({ ...trip, is_cancellation_request: false })}
      />
    </RequestViewFrame>
  );
}

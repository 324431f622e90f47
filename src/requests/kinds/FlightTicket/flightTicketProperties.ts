/*
 * Turns a flight ticket request into the rows of its details: a summary, the trip and the contact
 * data. Each function reads the ticket's facts from the request through `getRequestSource` and
 * works independently of the others. Missing facts mostly lead to missing rows instead of errors,
 * which is why nearly every access is optional.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { startRightToLeft } from '@/utils/keepLeftToRight';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import { getTicketDetailsProperties } from '../../details/builders/ticketProperties';
import { getTaskStatusLabel } from '../../details/properties/getTaskStatusLabel';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';
import type { FlightTicketFacts } from './FlightTicketFacts';

/**
 * Category by which the booking is found among the request's tasks.
 */
export const BOOK_FLIGHT_TICKET_TASK_CATEGORY = 'book_flight_ticket_task';
/**
 * Value of `policy_status` that hides the policy's row, even when a name is present.
 */
export const NO_FLIGHT_TICKET_POLICY_STATUS = 'no_policy';

/**
 * The shared header, type and status rows come first, followed by the policy and the linked leave
 * where they are known.
 */
export function getFlightTicketSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const source = getRequestSource<FlightTicketFacts>(details);
  const { name_i18n: policy, policy_status } = source.policy_details ?? {};
  // The row for the leave needs this number and the employee's id; if either is missing, it is
  // left out.
  const sequentialId = source.linked_request_attributes?.sequential_id;
  const employeeId = details.employee?.id;
  const hasPolicy = policy && policy_status !== NO_FLIGHT_TICKET_POLICY_STATUS;
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, t('label.flight_ticket')),
    ...(hasPolicy ? [{ type: 'text', labelKey: 'label.policy', value: policy } as const] : []),
    ...(sequentialId && employeeId
      ? [
          {
            type: 'linked-request',
            labelKey: 'label.leave_request',
            sequentialId,
            employeeId,
          } as const,
        ]
      : []),
  ];
}

/** "RUH, King Khalid International Airport". */
const getPlaceText = (place: { code?: string | null; name_i18n?: string | null } | null = {}) =>
  startRightToLeft([place?.code, place?.name_i18n].filter(Boolean).join(', '));

/**
 * Gathers the trip's facts for the shared builder of ticket rows. A place with code and name is
 * written as both, one with only the code 'RUH' as 'RUH', and a missing place as an empty text.
 */
export function getFlightTicketDetailsProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const source = getRequestSource<FlightTicketFacts>(details);
  const { travel_destinations: places, round_trip, exception_attributes: exceptions } = source;
  // Takes the first booking task; without one the status passed on is undefined.
  const booking = source.tasks?.find(
    ({ category }) => category === BOOK_FLIGHT_TICKET_TASK_CATEGORY,
  );
  // A plain truth test would treat a one-way trip, where `round_trip` is false, as unknown.
  const isTripKnown = round_trip !== null && round_trip !== undefined;
  return getTicketDetailsProperties({
    departureDate: source.departure_date,
    returnDate: source.return_date,
    from: getPlaceText(places?.origin_airport),
    to: getPlaceText(places?.destination_airport),
    destination: places?.destination?.name_i18n,
    tripType: isTripKnown ? t(round_trip ? 'label.round_trip' : 'label.one_way') : undefined,
    cabinClass: source.flight_classes_i18n,
    status: booking?.status,
    statusI18n: getTaskStatusLabel(booking?.status, t),
    policyExceptions: {
      origin: exceptions?.exception_origin,
      destination: exceptions?.exception_destination,
      tripType: exceptions?.exception_trip,
      cabinClass: exceptions?.exception_class,
    },
  });
}

/**
 * Without contact data both values are empty, and `withValues` leaves such rows out.
 */
export function getFlightTicketContactProperties(
  details: RequestDetails,
): RequestDetailsProperty[] {
  const { email, phone } = getRequestSource<FlightTicketFacts>(details).contact_info ?? {};
  // The code '+966' and the number '5123456' become '+9665123456'. Without a number the code isn't
  // shown by itself.
  const number = phone?.number && `${phone.code ?? ''}${phone.number}`;
  return withValues([
    { type: 'copyable-text', labelKey: 'email_address', value: email ?? '' },
    { type: 'copyable-text', labelKey: 'label.phone_number', value: number ?? '' },
  ]);
}

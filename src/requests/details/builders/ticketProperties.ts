/*
 * Turns a ticket into property rows. `getTicketDetailsProperties` works on the neutral `Ticket`
 * shape, so requests that name their fields differently can share it.
 * `getRequestTicketInfoProperties` is one such adapter: it maps the `ticket_info` of a request to
 * that shape.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { joinListItems } from '../properties/joinListItems';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { withValues } from '../properties/withValues';

type Text = string | null;

/** The ticket of a request of any kind. Missing values get no row. */
export type Ticket = {
  departureDate?: Text;
  returnDate?: Text;
  from?: Text;
  /** The destination airport. `destination` is a place without an airport. */
  to?: Text;
  destination?: Text;
  tripType?: Text;
  cabinClass?: Text;
  familyMembers?: { name?: Text }[] | null;
  numberOfTickets?: number | string | null;
  status?: Text;
  statusI18n?: Text;
  /**
   * Each flag marks the row of its field. `origin` belongs to `from`, and `destination` to
   * whichever of `to` and `destination` is shown.
   */
  policyExceptions?: {
    origin?: boolean;
    destination?: boolean;
    tripType?: boolean;
    cabinClass?: boolean;
  };
};

export function getTicketDetailsProperties(ticket: Ticket): RequestDetailsProperty[] {
  const { policyExceptions: exceptions = {}, to, destination, status, statusI18n } = ticket;
  // The airport wins over the place, and label and value switch together: `to` 'JED' with
  // `destination` 'Jeddah' gives 'JED' under 'label.to'. An empty `to` counts as missing.
  const rows: RequestDetailsProperty[] = [
    { type: 'date', labelKey: 'label.depature_date', value: ticket.departureDate },
    { type: 'date', labelKey: 'label.return_date', value: ticket.returnDate },
    {
      type: 'text',
      labelKey: 'label.from',
      value: ticket.from,
      isPolicyException: exceptions.origin,
    },
    {
      type: 'text',
      labelKey: to ? 'label.to' : 'destination',
      value: to || destination,
      isPolicyException: exceptions.destination,
    },
    {
      type: 'text',
      labelKey: 'label.trip_type',
      value: ticket.tripType,
      isPolicyException: exceptions.tripType,
    },
    {
      type: 'text',
      labelKey: 'label.cabin_class',
      value: ticket.cabinClass,
      isPolicyException: exceptions.cabinClass,
    },
    {
      type: 'text',
      labelKey: 'label.family_members',
      value: joinListItems(ticket.familyMembers, ({ name }) => name),
    },
    { type: 'text', labelKey: 'label.number_of_tickets', value: ticket.numberOfTickets },
  ];
  // The status is added after the filter, so it always comes last. Without a translation its raw
  // value is shown.
  return [
    ...withValues(rows),
    ...(status
      ? [
          {
            type: 'status-badge',
            labelKey: 'label.status',
            status,
            status_i18n: statusI18n || status,
          } as const,
        ]
      : []),
  ];
}

/** Facts about the flight ticket that goes with a leave or a business trip. */
export function getRequestTicketInfoProperties(details: RequestDetails): RequestDetailsProperty[] {
  // `getRequestSource` picks the request to read from, as it does for the visa.
  const { require_ticket, ticket_info } = getRequestSource<TravelNeeds>(details);
  // The flag decides, not the data: a filled `ticket_info` gives no rows unless `require_ticket`
  // is set.
  if (!require_ticket) return [];
  // Places, trip type and cabin class aren't passed, so their rows drop out in the filter.
  return getTicketDetailsProperties({
    departureDate: ticket_info?.leaving_date,
    returnDate: ticket_info?.returning_date,
    familyMembers: ticket_info?.family_details,
    numberOfTickets: ticket_info?.number_of_tickets,
    status: ticket_info?.status,
    statusI18n: ticket_info?.status_i18n,
  });
}

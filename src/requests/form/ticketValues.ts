/*
 * Defines the values of the ticket fields, their empty state and their start values from a stored
 * request.
 */
import type { Choice } from '@/components/fields/MultiSelect/selection';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { toDay } from './formDays';

/** A flight, and the family members who travel too. */
export type TicketValues = {
  wantsTicket: boolean;
  /**
   * YYYY-MM-DD, or '' while no day is chosen.
   */
  departure: string;
  returning: string;
  travellers: Choice[];
};

export const NO_TICKET: TicketValues = {
  wantsTicket: false,
  departure: '',
  returning: '',
  travellers: [],
};

/**
 * Missing parts become empty values: without `ticket_info`, both days are '' and there are no
 * travellers.
 */
export const takeOverTicket = ({
  require_ticket,
  ticket_info: ticket,
}: Partial<TravelNeeds>): TicketValues => ({
  wantsTicket: !!require_ticket,
  departure: toDay(ticket?.leaving_date),
  returning: toDay(ticket?.returning_date),
  travellers: (ticket?.family_details ?? []).map(({ id = 0, name }) => ({
    value: id,
    label: name ?? '',
  })),
});

/*
 * Parses the visa and ticket fields of a request and builds the records that describe them. The
 * zod schemas give the types, and each record function takes the parsed output, not the raw input.
 */
import { z } from 'zod';
import { dayText } from '../../service/fields.ts';
import type { Day } from '../days.ts';
import { familyOf } from '../family.ts';
import type { Person } from '../people.ts';
import { words } from '../words.ts';

export const visaFields = z.object({
  entry_type: z.enum(['Single', 'Multiple']),
  period: z.string().regex(/^[2-6]$/),
  apply_date: dayText,
});

export type Visa = z.output<typeof visaFields>;

const ENTRY_TYPES = { Single: words('Single', 'مفردة'), Multiple: words('Multiple', 'متعددة') };

export const visaRecord = (visa: Visa) => ({
  ...visa,
  entry_type_i18n: ENTRY_TYPES[visa.entry_type],
});

/**
 * An empty date string becomes null, so a trip may lack a date. Without family ids the list is
 * empty.
 */
export const ticketFields = z.object({
  leaving_date: z.union([z.literal('').transform((): Day | null => null), dayText]),
  returning_date: z.union([z.literal('').transform((): Day | null => null), dayText]),
  include_user: z.boolean(),
  family_detail_ids: z.array(z.number()).default([]),
});

export type Ticket = z.output<typeof ticketFields>;

/**
 * A null ticket gives `require_ticket: false` and a null `ticket_info`.
 */
export function ticketRecord(person: Person, ticket: Ticket | null) {
  // Ids outside the person's family drop out here and add no ticket: two known ids and an unknown
  // one give 1 + 2 = 3.
  const travellers = familyOf(person).filter(({ id }) => ticket?.family_detail_ids.includes(id));
  return {
    require_ticket: ticket !== null,
    ticket_info: ticket && {
      leaving_date: ticket.leaving_date,
      returning_date: ticket.returning_date,
      family_details: travellers.map(({ id, name_i18n }) => ({ id, name: name_i18n })),
      number_of_tickets: 1 + travellers.length,
      status: 'pending',
      status_i18n: words('To be booked', 'بانتظار الحجز'),
    },
  };
}

import { z } from 'zod';
import { getPerson } from '../../people.ts';
import { refuse } from '../../Refusal.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import {
  type Ticket,
  ticketFields,
  ticketRecord,
  type Visa,
  visaFields,
  visaRecord,
} from '../travel.ts';

export type VisaFacts = { visa: Visa; ticket: Ticket | null };

export const exitReentryVisa = defineKind<VisaFacts>({
  type: 'ExitReentryVisaRequest',
  name: words('Exit and re-entry visa', 'تأشيرة خروج وعودة'),
  isOffered: (_, person) => person.nationality !== 'Saudi',
  form: defineForm({
    address: '/finance/employees/:id/exit_reentry_visa_requests',
    root: 'exit_reentry_visa_request',
    fields: visaFields.extend({
      require_ticket: z.boolean(),
      ticket_info_attributes: ticketFields.optional(),
    }),
    read: (_, person, { require_ticket, ticket_info_attributes, ...visa }) => {
      if (person.nationality === 'Saudi') {
        refuse(words('Citizens need no visa.', 'لا يحتاج المواطنون إلى تأشيرة.'));
      }
      const { entry_type, period, apply_date } = visa;
      return {
        visa: { entry_type, period, apply_date },
        ticket: (require_ticket && ticket_info_attributes) || null,
      };
    },
  }),
  record: (world, { personId, facts }) => ({
    ...visaRecord(facts.visa),
    ...ticketRecord(getPerson(world, personId), facts.ticket),
  }),
  listed: ['apply_date', 'entry_type', 'entry_type_i18n', 'period'],
});

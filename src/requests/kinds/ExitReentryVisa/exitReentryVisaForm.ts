import {
  submitExitReentryVisaRequest,
  updateExitReentryVisaRequest,
} from '@/data/requests/exitReentryVisa/exitReentryVisaRequestActions';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { NO_TICKET, type TicketValues, takeOverTicket } from '../../form/ticketValues';
import { EMPTY_VISA, takeOverVisa, type VisaValues } from '../../form/visaValues';

export const exitReentryVisaForm: RequestFormSettings<
  VisaValues & TicketValues,
  { exit_reentry_visa_request: object }
> = {
  page: 'ExitReEntryRequetsSubmission',
  empty: { ...EMPTY_VISA, ...NO_TICKET },
  takeOver: (request) => ({
    // This kind is the visa itself, which others keep in a record of their own.
    ...takeOverVisa(request as TravelNeeds['exit_reentry_info']),
    ...takeOverTicket(request as Partial<TravelNeeds>),
  }),
  getBody: (visa, attachments) => ({
    exit_reentry_visa_request: {
      entry_type: visa.visaType,
      period: visa.visaPeriod,
      apply_date: visa.visaNeededBefore,
      require_ticket: visa.wantsTicket,
      ticket_info_attributes: visa.wantsTicket
        ? {
            leaving_date: visa.departure,
            returning_date: visa.returning,
            include_user: visa.travellers.length > 0,
            family_detail_ids: visa.travellers.map(({ value }) => value),
          }
        : undefined,
      reason: visa.reason,
      attachments,
    },
  }),
  create: submitExitReentryVisaRequest,
  update: updateExitReentryVisaRequest,
  asksForReview: 'afterCreate',
};

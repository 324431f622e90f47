import {
  submitExitReentryVisaRequest,
  updateExitReentryVisaRequest,
} from '@/data/requests/exitReentryVisa/exitReentryVisaRequestActions';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import { showDay, toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { NO_TICKET, type TicketValues, takeOverTicket } from '../../form/ticketValues';
import { EMPTY_VISA, takeOverVisa, type VisaValues } from '../../form/visaValues';

/**
 * The request itself has the fields of the visa; requests of other kinds have them in
 * `exit_reentry_info`.
 */
export type Visa = TravelNeeds['exit_reentry_info'] & Partial<TravelNeeds>;

/**
 * The service expects unchanged days as the form shows them, and newly picked ones as "YYYY-MM-DD".
 */
const writeDay = (day: string, stored: string | null | undefined) =>
  stored && day === toDay(stored) ? showDay(day) : day;

export const getExitReentryVisaForm = (
  stored: Partial<Visa> | undefined,
): RequestFormSettings<
  VisaValues & TicketValues,
  { exit_reentry_visa_request: object },
  Partial<Visa>
> => ({
  page: 'ExitReEntryRequetsSubmission',
  empty: { ...EMPTY_VISA, ...NO_TICKET },
  takeOver: (request) => ({
    ...takeOverVisa(request),
    ...takeOverTicket(request),
  }),
  getBody: (visa, attachments) => ({
    exit_reentry_visa_request: {
      entry_type: visa.visaType ?? '',
      period: visa.visaPeriod,
      apply_date: writeDay(visa.visaNeededBefore, stored?.apply_date),
      require_ticket: visa.wantsTicket,
      ticket_info_attributes: visa.wantsTicket
        ? {
            leaving_date: writeDay(visa.departure, stored?.ticket_info?.leaving_date),
            returning_date: writeDay(visa.returning, stored?.ticket_info?.returning_date),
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
});

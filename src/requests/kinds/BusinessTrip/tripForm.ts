/*
 * Defines how the business trip form starts, is checked and is sent. A new form begins with the
 * empty values and the day given by start, while an edited one gets its values from takeOver. Both
 * kinds of values pass through findFault and getBody. Ticket and visa are optional parts, each
 * governed by its own flag, which decides both whether its fields are checked and whether its
 * block is sent.
 */
import type { Choice } from '@/components/fields/MultiSelect/selection';
import {
  type BusinessTripCity,
  submitBusinessTripRequest,
  updateBusinessTripRequest,
} from '@/data/requests/businessTrip/businessTripRequestActions';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import type { TranslationKey } from '@/i18n/i18n';
import { showDay, toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { NO_TICKET, type TicketValues, takeOverTicket } from '../../form/ticketValues';
import { EMPTY_VISA, findVisaFault, takeOverVisa, type VisaValues } from '../../form/visaValues';

type TripValues = TicketValues &
  VisaValues & {
    city: Pick<BusinessTripCity, 'id'> | null;
    from: string;
    to: string;
    services: Choice[];
    wantsVisa: boolean;
  };

/**
 * The stored request as the service returns it; its fields may be missing or null, so takeOver
 * supplies a fallback for the city, the last day and the additions.
 */
type TripDetails = Partial<TravelNeeds> & {
  business_trip_city?: BusinessTripCity | null;
  from_date?: string | null;
  /** The last day is in `return_date` or in `to_date`. */
  return_date?: string | null;
  to_date?: string | null;
  additions?: { id: number; text: string }[] | null;
};

/**
 * Returns the first fault only, so the order of the checks is the order in which the user is told
 * about them.
 */
function findFault(trip: TripValues): TranslationKey | undefined {
  if (!trip.city) return 'kindly_select_a_destination';
  if (!trip.from) return 'kindly_select_from_date';
  if (!trip.to) return 'kindly_select_end_date';
  // Days are compared as text, which works because year, month and day stand in that order with
  // fixed widths: '2026-03-21' sorts before '2026-03-22'. Equal days pass.
  if (trip.to < trip.from) return 'end_date_should_be_greater_than_start_date';
  if (trip.wantsTicket) {
    if (!trip.departure) return 'Kindly_select_departure_date';
    if (!trip.returning) return 'Kindly_select_returen_date';
  }
  return trip.wantsVisa ? findVisaFault(trip) : undefined;
}

const getValues = (choices: readonly Choice[]) => choices.map(({ value }) => value);

export const tripForm: RequestFormSettings<
  TripValues,
  { business_trip_request: object },
  TripDetails
> = {
  page: 'BusinessTripRequestSubmission',
  isFileListOptional: true,
  empty: {
    city: null,
    from: '',
    to: '',
    services: [],
    wantsVisa: false,
    ...EMPTY_VISA,
    ...NO_TICKET,
  },
  // First and last day start out equal, so the form opens on a one-day trip, which findFault
  // accepts.
  start: ({ businessTripData }) => {
    const day = toDay(businessTripData?.date);
    return { from: day, to: day };
  },
  takeOver: (trip) => {
    // Only an explicit false in is_re_entry_exit rejects the visa record; if the flag is missing,
    // the record alone is enough to set wantsVisa.
    const { exit_reentry_info: visa } = trip;
    return {
      city: trip.business_trip_city ?? null,
      from: toDay(trip.from_date),
      to: toDay(trip.return_date ?? trip.to_date),
      services: (trip.additions ?? []).map(({ id, text }) => ({ value: id, label: text })),
      ...takeOverTicket(trip),
      // A trip without a visa may still have an empty visa record.
      ...(visa && trip.is_re_entry_exit !== false && { wantsVisa: true, ...takeOverVisa(visa) }),
    };
  },
  findFault,
  // Fields of an unwanted ticket or visa may still hold values, so each block depends on its flag
  // and not on its contents. An empty list of travellers is sent as undefined, not as an empty
  // list.
  getBody: (trip, attachments) => ({
    business_trip_request: {
      business_trip_city_id: trip.city?.id,
      leave_date: showDay(trip.from),
      return_date: showDay(trip.to),
      additions: getValues(trip.services),
      is_require_vacation_salary: false,
      require_ticket: trip.wantsTicket,
      ticket_info_attributes: trip.wantsTicket
        ? {
            leaving_date: showDay(trip.departure),
            returning_date: showDay(trip.returning),
            include_user: false,
            family_detail_ids: trip.travellers.length > 0 ? getValues(trip.travellers) : undefined,
          }
        : undefined,
      is_re_entry_exit: trip.wantsVisa,
      exit_reentry_info_attributes: trip.wantsVisa
        ? {
            entry_type: trip.visaType,
            period: trip.visaPeriod,
            apply_date: showDay(trip.visaNeededBefore),
            include_user: false,
          }
        : undefined,
      reason: trip.reason || undefined,
      attachments,
    },
  }),
  create: submitBusinessTripRequest,
  update: updateBusinessTripRequest,
  stays: { afterCreate: 2000, afterUpdate: 2000 },
  asksForReview: 'afterCreate',
};

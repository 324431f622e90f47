/*
 * Builds the settings of the flight ticket form: its first values, the checks of the current step,
 * the request body and the function that sends it. Both steps share one set of values, but each
 * schema checks only its own part and lets the rest through. The offer supplies the profile data
 * as well as the airports and classes that validation accepts. A ticket that belongs to an unsent
 * leave is sent inside that leave's body, and for a leave that already exists there is also a way
 * to compare what is stored before and after.
 */
import type { FieldErrors } from 'react-hook-form';
import { z } from 'zod';
import {
  createNewFlightRequest,
  type FlightTicketRequestPayload,
  fetchNewFlightTicket,
} from '@/data/requests/flightTicket/flightTicketRequestActions';
import {
  getDocumentNumber,
  type NewFlightTicketRequestData,
} from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import { submitLeaveRequest, updateLeaveRequest } from '@/data/requests/leave/leaveRequestActions';
import { fetchRequestDetails } from '@/data/requests/requestsApi';
import type { Submission } from '@/data/requests/slices/createRequestAction';
import { type TranslationKey, t } from '@/i18n/i18n';
import { toWesternDigits } from '@/utils/digits';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import type { Changed, Stored } from '../../form/sendChange';
import type { FlightDependentRecord } from './dependents';
import { findChoice, getAirports, getCabinClasses } from './flightChoices';
import {
  DOCUMENT_ID_OPTIONS,
  findOptionId,
  type Identity,
  identitySchema,
  NOBODY,
  readGender,
  requiredText,
  type WithIdentity,
} from './Identity';

/**
 * The values of both steps together. An empty string means that nothing has been entered or chosen
 * yet.
 */
export type FlightTicketFormValues = WithIdentity & {
  dependents: FlightDependentRecord[];
  flight: {
    /** Ids of airports. */
    from: string;
    to: string;
    departure: string;
    /**
     * Required only for a round trip; otherwise it is neither checked nor sent.
     */
    returning: string;
    /**
     * Id of a choice from `getCabinClasses`.
     */
    cabin: string;
    email: string;
    /**
     * Kept as typed, possibly in other than Western digits; these are converted for the check and
     * again for the body.
     */
    telephone: string;
    phoneCode: string;
  };
  isRoundTrip: boolean;
  /** The number of a leave during which the flight takes place. */
  linkedLeave: number | null;
};

/** A leave that hasn't been filed yet and is sent together with its ticket. */
export type LeaveWithTicket = Submission<{ leave_request: object }>;
/**
 * Merged over the empty values one top-level key at a time, so an entered `flight` replaces the
 * whole default `flight`, the email from the profile included.
 */
export type EnteredTicket = Partial<FlightTicketFormValues>;

/**
 * Selects the schema; the values and the body are the same for both steps.
 */
export type FlightStep = 'traveler' | 'flight';

/**
 * Returns the key of the first fault only, so the order matters: '512-34567' is reported as not
 * being a number before its length is looked at. Seven to ten digits are accepted, both ends
 * included.
 */
function findTelephoneFault(telephone: string): TranslationKey | undefined {
  // Has to come first, because `\d` matches only the digits 0 to 9 in JavaScript.
  const digits = toWesternDigits(telephone);
  if (!digits) return 'communcation.required';
  if (!/^\d+$/.test(digits)) return 'Must_be_a_number';
  if (digits.length < 7) return 'Must_be_7_characters_or_more';
  return digits.length > 10 ? 'The_number_of_characters_must_not_exceed_10' : undefined;
}

const getFlightSchema = (offer: NewFlightTicketRequestData) =>
  z
    .looseObject({
      isRoundTrip: z.boolean(),
      flight: z.looseObject({
        from: z.string(),
        to: z.string(),
        departure: requiredText(),
        returning: z.string(),
        cabin: z.string(),
        email: requiredText(),
        telephone: z.string(),
        phoneCode: requiredText(),
      }),
    })
    .superRefine(({ isRoundTrip, flight }, context) => {
      const airports = getAirports(offer);
      // A choice that is no longer offered isn't shown in its field either.
      const faults = {
        from: !findChoice(airports, flight.from) && 'communcation.required',
        to: !findChoice(airports, flight.to) && 'communcation.required',
        cabin: !findChoice(getCabinClasses(offer), flight.cabin) && 'communcation.required',
        returning: isRoundTrip && !flight.returning && 'communcation.required',
        telephone: findTelephoneFault(flight.telephone),
      } as const;
      // The keys of `faults` double as field names: `to` is reported at `flight.to`, so its
      // message appears at that field. A false or undefined entry means that the field is fine.
      for (const [name, fault] of Object.entries(faults)) {
        if (fault) context.addIssue({ code: 'custom', path: ['flight', name], message: t(fault) });
      }
    });

/**
 * Leaves the flight unchecked, since its fields may still be empty while the traveler is being
 * entered.
 */
const travelerSchema = z.looseObject({ person: identitySchema });

/** The employee's own data is filled in from the profile. */
function getEmpty({ traveler_info: traveler }: NewFlightTicketRequestData): FlightTicketFormValues {
  // Without identity data the document type becomes 'passport' and the expiry date stays empty.
  const identity = traveler?.identification_info ?? {};
  return {
    person: {
      ...NOBODY,
      first_name: traveler?.first_name ?? '',
      last_name: traveler?.last_name ?? '',
      name_on_passport: traveler?.name_on_passport ?? '',
      gender: readGender(traveler?.gender),
      date_of_birth: traveler?.date_of_birth ?? '',
      nationality_id: String(traveler?.nationality?.id ?? ''),
      id_expiry_date: identity.passport_expiry_date ?? '',
      id_type: findOptionId(DOCUMENT_ID_OPTIONS, identity.document_type) || 'passport',
      id_number: getDocumentNumber(identity),
    },
    dependents: [],
    flight: {
      from: '',
      to: '',
      departure: '',
      returning: '',
      cabin: '',
      email: traveler?.email ?? '',
      telephone: String(traveler?.telephone ?? ''),
      phoneCode: '',
    },
    isRoundTrip: false,
    linkedLeave: null,
  };
}

/**
 * Returns a copy, so the form's own values keep the digits as typed. The type parameter preserves
 * the additional fields of a dependent.
 */
const withWesternDigits = <Person extends Identity>(person: Person): Person => ({
  ...person,
  id_number: toWesternDigits(person.id_number),
});

function getBody({
  person,
  flight,
  dependents,
  isRoundTrip,
  linkedLeave,
}: FlightTicketFormValues): FlightTicketRequestPayload {
  // These two are taken out because the body words them differently: `date_of_birth` is sent as
  // `birth_date`, and 'Female' as 'female'. Left in the rest, `date_of_birth` would be sent a
  // second time under its old name.
  const { date_of_birth, gender, ...identity } = withWesternDigits(person);
  // A return date entered before switching to one way stays in the form but is left undefined
  // here.
  return {
    flight_ticket_request: {
      departure_date: flight.departure,
      traveler_info: { ...identity, birth_date: date_of_birth, gender: gender.toLowerCase() },
      flight_class: flight.cabin,
      origin_airport_id: flight.from,
      destination_airport_id: flight.to,
      contact_info: {
        email: flight.email,
        phone: { number: toWesternDigits(flight.telephone), code: flight.phoneCode },
      },
      flight_ticket_request_dependents_attributes: dependents.map((dependent) => ({
        ...withWesternDigits(dependent),
        // The service reads the type of the document from both fields.
        document_id_type: dependent.id_type,
      })),
      linked_request_sequential_id: linkedLeave ?? undefined,
      round_trip: isRoundTrip,
      return_date: isRoundTrip ? flight.returning : undefined,
    },
  };
}

/**
 * Files the leave together with the ticket, which replaces the leave's `ticket_info_attributes`.
 */
const fileLeave =
  ({ attribute, body: { leave_request } }: LeaveWithTicket) =>
  ({ body }: Submission<FlightTicketRequestPayload>) => {
    // Taken out of the leave so that the ticket isn't described twice in one body.
    const { ticket_info_attributes, ...leave } = leave_request as {
      ticket_info_attributes?: object;
    };
    // A leave with a request id already exists and is updated; without one it is filed anew.
    const write = attribute.request_id ? updateLeaveRequest : submitLeaveRequest;
    // Spreading `body` puts `flight_ticket_request` beside the leave's own fields, inside
    // `leave_request`. The two flags are set after the leave's spread so that they override its
    // earlier values.
    return write({
      attribute,
      body: {
        leave_request: { ...leave, require_ticket: false, require_flight_ticket: true, ...body },
      },
    });
  };

/** Once a changed leave has arrived with its ticket, the ticket counts, and the leave needs none. */
const toStored = (
  { ticket_balance: tickets }: NewFlightTicketRequestData,
  leave: { require_ticket?: boolean },
): Stored => ({ facts: [tickets?.pending, tickets?.remaining, !!leave.require_ticket] });

/**
 * The state before always says that a ticket is required. A leave read back without that
 * requirement therefore differs even when the balance figures are equal. `getFlightForm` calls
 * this only with a request id, so the default of 0 just satisfies the type.
 */
const getChangedLeave = (
  offer: NewFlightTicketRequestData,
  { employee_id, request_id = 0 }: LeaveWithTicket['attribute'],
): Changed => ({
  before: toStored(offer, { require_ticket: true }),
  // Balance and leave are read at the same time; if either read rejects, the whole read does.
  read: async () => {
    const [tickets, leave] = await Promise.all([
      fetchNewFlightTicket(employee_id),
      fetchRequestDetails(
        { employee_id, request_id, request_type: 'LeaveRequest' },
        { isUnasked: true },
      ),
    ]);
    return toStored(tickets.data ?? {}, leave.data as Partial<LeaveFacts>);
  },
});

/**
 * The error mark of the calling code is small and easily overlooked, so there is an alert as well.
 */
function getMissing({
  flight = {},
  ...others
}: FieldErrors<FlightTicketFormValues>): string | undefined {
  // `flight` itself isn't counted, only the fields within it: a fault in `phoneCode` alone gives
  // one name, and one in `email` as well gives two. A fault outside the flight also prevents the
  // alert.
  const wrong = [...Object.keys(others), ...Object.keys(flight)];
  const isAlone = wrong.length === 1 && wrong[0] === 'phoneCode';
  return isAlone ? `${t('country_code')} ${t('communcation.required')}` : undefined;
}

/** `entered` has the values from before the employee went back to the leave. */
export const getFlightForm = (
  offer: NewFlightTicketRequestData,
  step: FlightStep,
  leave: LeaveWithTicket | undefined,
  entered: EnteredTicket = {},
): RequestFormSettings<FlightTicketFormValues, FlightTicketRequestPayload> => ({
  empty: { ...getEmpty(offer), ...entered },
  takeOver: () => ({}),
  schema: step === 'traveler' ? travelerSchema : getFlightSchema(offer),
  getMissing,
  getBody,
  create: leave ? fileLeave(leave) : createNewFlightRequest,
  alongside: leave?.attribute.request_id ? getChangedLeave(offer, leave.attribute) : undefined,
});

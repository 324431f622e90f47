import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import { RELATIONS } from '../../family.ts';
import {
  airportRecord,
  CABIN_CLASSES,
  coverageOf,
  findAirport,
  flightOffer,
  POLICY,
} from '../../flights.ts';
import type { Person } from '../../people.ts';
import { notFound, refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import { taskRecords } from '../tasks.ts';

const required = z.string().min(1);
const documentType = z.enum(['passport', 'national_id', 'iqama']);

const identity = z.object({
  first_name: required,
  last_name: required,
  name_on_passport: required,
  id_number: required,
  id_type: documentType,
  id_expiry_date: dayText,
  document_issuing_country_id: z.coerce.number().positive(),
  nationality_id: z.coerce.number().positive(),
});

const dependent = identity.extend({
  document_id_type: documentType,
  relationship: required,
  gender: z.enum(['Male', 'Female']),
  date_of_birth: dayText,
  family_detail_id: z.number().nullable(),
});

export const flightTicketFields = z.object({
  departure_date: dayText,
  return_date: dayText.optional(),
  round_trip: z.boolean(),
  flight_class: z.string(),
  origin_airport_id: z.coerce.number(),
  destination_airport_id: z.coerce.number(),
  contact_info: z.object({
    email: required,
    phone: z.object({ number: z.string().regex(/^\d{7,10}$/), code: required }),
  }),
  traveler_info: identity.extend({ gender: z.enum(['male', 'female']), birth_date: dayText }),
  flight_ticket_request_dependents_attributes: z.array(dependent),
  linked_request_sequential_id: z.number().optional(),
});

export type FlightTicketFacts = z.output<typeof flightTicketFields>;

const findClass = (key: string) => CABIN_CLASSES.find((each) => each.key === key) ?? notFound();

/** Refuses what the company doesn't grant. */
export function readTicket(world: World, person: Person, ticket: FlightTicketFacts) {
  if (flightOffer(world, person).no_balance_left) {
    refuse(words('No tickets are left.', 'لا توجد تذاكر متبقية.'));
  }
  if (ticket.return_date && ticket.return_date < ticket.departure_date) {
    refuse(words('The return lies before the departure.', 'تاريخ العودة يسبق المغادرة.'));
  }
  if (ticket.origin_airport_id === ticket.destination_airport_id) {
    refuse(words('Choose two different airports.', 'اختر مطارين مختلفين.'));
  }
  return ticket;
}

const paperRecord = ({ id_type, id_number, id_expiry_date }: z.output<typeof identity>) => ({
  id_type,
  id_number,
  id_expiry_date,
});

export const flightTicket = defineKind<FlightTicketFacts>({
  type: 'FlightTicketRequest',
  name: words('Flight ticket', 'تذكرة سفر'),
  form: defineForm({
    address: '/benefits_management/flight_tickets/employees/:id/flight_ticket_requests',
    root: 'flight_ticket_request',
    fields: flightTicketFields,
    read: readTicket,
  }),
  record: (world, { facts }) => {
    const from = findAirport(facts.origin_airport_id);
    const to = findAirport(facts.destination_airport_id);
    const cabin = findClass(facts.flight_class);
    const { traveler_info: traveler, flight_ticket_request_dependents_attributes: dependents } =
      facts;
    return {
      departure_date: facts.departure_date,
      return_date: facts.return_date,
      round_trip: facts.round_trip,
      travel_destinations: {
        origin_airport: airportRecord(from),
        destination_airport: airportRecord(to),
      },
      policy_details: { name_i18n: POLICY.name, policy_status: 'active' },
      linked_request_attributes: facts.linked_request_sequential_id
        ? { sequential_id: facts.linked_request_sequential_id }
        : null,
      flight_classes_i18n: cabin.name,
      exception_attributes: {
        exception_origin: from.isException,
        exception_destination: to.isException,
        exception_trip: false,
        exception_class: cabin.isException,
        exception_no_of_dependents: dependents.length > POLICY.dependentsCovered,
      },
      no_of_dependents_covered: POLICY.dependentsCovered,
      dependents: dependents.map((each, index) => ({
        id: index + 1,
        name_i18n: `${each.first_name} ${each.last_name}`,
        relation: RELATIONS[each.relationship] ?? each.relationship,
        gender: each.gender.toLowerCase(),
        date_of_birth: each.date_of_birth,
        ...paperRecord(each),
        coverage_percentage: coverageOf(world, each.date_of_birth),
      })),
      traveler_info: {
        first_name: traveler.first_name,
        last_name: traveler.last_name,
        gender: traveler.gender,
        birth_date: traveler.birth_date,
        ...paperRecord(traveler),
      },
      contact_info: facts.contact_info,
    };
  },
  listed: ['departure_date', 'return_date', 'round_trip', 'travel_destinations'],
  listedOnly: (_, { facts }) => ({
    travel_destination: { name_i18n: findAirport(facts.destination_airport_id).name },
  }),
  details: (world, request) => ({
    tasks: taskRecords(world, request, {
      category: 'book_flight_ticket_task',
      name: words('Book the ticket', 'حجز التذكرة'),
    }),
  }),
});

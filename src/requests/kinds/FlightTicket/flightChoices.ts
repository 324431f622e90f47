/*
 * Turns the offer's airports and cabin classes into uniform choices with string ids, and looks
 * chosen ids up among them. The policy's own lists take precedence over the general ones.
 */
import type {
  FlightClassEntry,
  NewFlightTicketRequestData,
} from '@/data/requests/flightTicket/NewFlightTicketRequestData';

/** `isException`: the policy doesn't cover the choice, but it can be requested. */
type Choice = { id: string; label: string; isException: boolean };

/**
 * The class is the key left beside `is_exception`: `{ business: 'Business', is_exception: true }`
 * gives the id 'business' and the label 'Business'. An entry without such a key gives an empty
 * array, which `flatMap` drops.
 */
const toClass = ({ is_exception, ...name }: FlightClassEntry): Choice[] => {
  const [entry] = Object.entries(name);
  return entry ? [{ id: entry[0], label: String(entry[1]), isException: !!is_exception }] : [];
};

/** For companies whose policy names none. */
export const FlightClassOptions: readonly FlightClassEntry[] = [
  { first_class: 'First Class', is_exception: false },
  { premium_economy: 'Premium Economy', is_exception: false },
  { business: 'Business', is_exception: false },
  { economy: 'Economy', is_exception: false },
];

/** Exceptions come last. */
export const getCabinClasses = ({
  flight_ticket_policy: policy,
}: NewFlightTicketRequestData): Choice[] =>
  (policy?.flight_classes ?? FlightClassOptions)
    .flatMap(toClass)
    .sort((one, other) => Number(one.isException) - Number(other.isException));

/** The policy's airports, or all that there are. */
export function getAirports(offer: NewFlightTicketRequestData): Choice[] {
  // An empty list counts as none here, whereas an empty `flight_classes` is kept as it is.
  const listed = offer.flight_ticket_policy?.flight_ticket_policy_airports ?? [];
  const airports =
    listed.length > 0
      ? listed.map(({ travel_destination_airport, is_exception }) => ({
          airport: travel_destination_airport,
          isException: !!is_exception,
        }))
      : Object.values(offer.travel_destination_airports ?? {}).map((airport) => ({
          airport,
          isException: false,
        }));
  // Ids become strings because `findChoice` compares them strictly with the form's strings.
  return airports.flatMap(({ airport, isException }) =>
    airport
      ? [{ id: String(airport.id), label: `${airport.name_i18n} (${airport.code})`, isException }]
      : [],
  );
}

export const findChoice = (choices: readonly Choice[], chosen: string) =>
  choices.find(({ id }) => id === chosen);

/**
 * An id that isn't among the choices is no exception.
 */
export const isException = (choices: readonly Choice[], chosen: string) =>
  !!findChoice(choices, chosen)?.isException;

type Text = string | null;
type Flag = boolean | null;

export type TravelDestinationAirport = { id: number; name_i18n: string; code: string };

/** One class under its own key, such as `{ economy: 'Economy', is_exception: false }`. */
export type FlightClassEntry = { [key: string]: string | boolean | null | undefined };

/**
 * Which flights the company pays for. Exceptions can be requested, and are marked for the approver.
 */
export type FlightTicketPolicy = {
  flight_ticket_policy_airports?:
    | { travel_destination_airport?: TravelDestinationAirport | null; is_exception?: Flag }[]
    | null;
  flight_classes?: FlightClassEntry[] | null;
  only_one_way?: Flag;
  exception_allowed?: Flag;
  no_of_dependents_covered?: number | null;
  max_no_of_dependents_covered?: number | null;
  /**
   * Whether dependents up to or from `dependent_age` are covered with a percentage of their own.
   */
  dependent_restriction_operator?: Text;
  dependent_age?: number | string | null;
  dependent_coverage_percentage?: number | string | null;
};

type Numbers = { passport_number?: Text; id_number?: Text; document_number?: Text };

/** A family member whom the company has on record. */
export type FamilyDependent = Numbers & {
  family_detail_id: number;
  name_i18n: string;
  first_name?: Text;
  last_name?: Text;
  gender?: Text;
  date_of_birth?: Text;
  relation?: Text;
};

/** Data for a new request: the company's policy, and what is already known about the travellers. */
export type NewFlightTicketRequestData = {
  flight_ticket_policy?: FlightTicketPolicy | null;
  travel_destination_airports?: Record<string, TravelDestinationAirport> | null;
  traveler_info?: {
    first_name?: Text;
    last_name?: Text;
    name_on_passport?: Text;
    gender?: Text;
    date_of_birth?: Text;
    nationality?: { id: number } | null;
    email?: Text;
    telephone?: Text | number;
    identification_info?: (Numbers & { passport_expiry_date?: Text; document_type?: Text }) | null;
  } | null;
  ticket_balance?: { original: number; remaining: number; pending: number } | null;
  never_enrolled?: Flag;
  no_balance_left?: Flag;
  dependents_data?: {
    dependents?: FamilyDependent[] | null;
    /** Translated names of relations, by key. */
    relationships_i18n?: Record<string, string> | null;
  } | null;
};

/** A leave to which the flight can be linked. */
export type LinkableLeaveRequest = {
  sequential_id: number;
  request_type_i18n: string;
  status: string;
  status_i18n: string;
  from: string;
  to: string;
};

/** The first number that the person has. */
export const getDocumentNumber = ({ passport_number, id_number, document_number }: Numbers) =>
  passport_number || id_number || document_number || '';

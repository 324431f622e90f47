/*
 * Describes the part of a request's details that is specific to flight tickets, as types only. The
 * details screen applies `FlightTicketFacts` to the source of an opened request. Nearly everything
 * may be null, and many nested fields may also be missing, so readers need a fallback at each
 * level.
 */
import type { RequestTask } from '@/data/requests/RequestTask';

type Text = string | null;
type Place = { code?: Text; name_i18n?: Text };

/** The traveller's identity for the airline. */
export type TravelerIdentity = {
  gender?: Text;
  dateOfBirth?: Text;
  documentType?: Text;
  documentNumber?: Text;
  passportNumber?: Text;
  expiryDate?: Text;
};

export type FlightTicketDependent = {
  id: number;
  name_i18n?: Text;
  relation?: Text;
  gender?: Text;
  date_of_birth?: Text;
  id_type?: Text;
  id_number?: Text;
  passport_number?: Text;
  document_number?: Text;
  id_expiry_date?: Text;
  /** How much of the ticket the company pays, in percent. */
  coverage_percentage?: number | string | null;
};

/**
 * Nothing checks these shapes at run time; they only tell the compiler what to expect.
 */
export type FlightTicketFacts = {
  policy_details: { name_i18n?: Text; policy_status?: Text } | null;
  /** The leave during which the flight takes place. */
  linked_request_attributes: { sequential_id?: number | null } | null;
  departure_date: Text;
  return_date: Text;
  travel_destinations: {
    origin_airport?: Place | null;
    destination_airport?: Place | null;
    destination?: Place | null;
  } | null;
  round_trip: boolean | null;
  flight_classes_i18n: Text;
  /** Where the request goes beyond the policy. */
  exception_attributes: {
    exception_origin?: boolean;
    exception_destination?: boolean;
    exception_trip?: boolean;
    exception_class?: boolean;
    exception_no_of_dependents?: boolean;
  } | null;
  /**
   * May arrive as text, so convert it before calculating or comparing.
   */
  no_of_dependents_covered: number | string | null;
  dependents: FlightTicketDependent[] | null;
  traveler_info: {
    first_name?: Text;
    last_name?: Text;
    gender?: Text;
    birth_date?: Text;
    id_type?: Text;
    id_number?: Text;
    id_expiry_date?: Text;
  } | null;
  /**
   * The phone itself can be null even when there is contact info, and its country code is separate
   * from the number.
   */
  contact_info: { email?: Text; phone?: { code?: Text; number?: Text } | null } | null;
  tasks: RequestTask[] | null;
};

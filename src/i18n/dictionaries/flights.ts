/*
 * Holds texts for flight tickets and business trips: choosing route, dates and cabin class, the
 * ticket balance, and notices about what a ticket policy covers. Many entries have English only,
 * and some have no text in either language, which the Dictionary type permits. Arabic is present
 * for the ticket percentage and for the two notices that count dependents, where it is split into
 * plural forms.
 */
import type { Dictionary } from '../Dictionary';

/**
 * The base of a counted text is its key without the ending, so "policy_exception._other" has the
 * base "policy_exception." with the dot. The "3" in that key is no limit, since the number shown
 * comes from {{count}}: 5 gives "More than 5 dependents". English has only "_one" and "_other", so
 * the remaining forms carry Arabic alone. Keys are compared letter by letter, so spellings such as
 * "depature_date" and "returen_date" are part of the name, and changing one means changing each
 * place that uses it. An entry written as {} still defines its key.
 */
export const flights = {
  placeholderselect_origin: { en: 'Select origin' },
  'action.select_class': { en: 'Select class' },
  'be.flight_ticket_policy.round_trip': { en: 'Round Trip' },
  'communication.covering_percent_of_the_ticket': {
    en: 'Covering {{percentage}}% of the ticket',
    ar: 'تغطي {{percentage}}% من تذكرة السفر',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._one': {
    en: 'More than {{count}} dependent is a policy exception.',
    ar: 'أكثر من تابع واحد استثناء من السياسة',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._other': {
    en: 'More than {{count}} dependents is a policy exception.',
    ar: 'أكثر من {{count}} تابع يعتبر استثناءً للسياسة.',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._zero': {
    ar: 'أكثر من {{count}} تابع يُعد استثناءً للسياسة.',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._two': {
    ar: 'أكثر من تابعان استثناء من السياسة',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._few': {
    ar: 'أكثر من {{count}} تابعين استثناء من السياسة',
  },
  'communication.more_than_3_dependents_is_a_policy_exception._many': {
    ar: 'أكثر من {{count}} تابعًا استثناء من السياسة',
  },
  'communication.no_flight_tickets_left._you_cant_proceed_with_the_ticket_request.': {
    en: 'No flight tickets left. You can’t proceed with the ticket request.',
  },
  'communication.round_trips_is_a_policy_exception.': { en: 'Round trips is a policy exception.' },
  'communication.the_users_policy_does_not_support_the_chosen_origin': {},
  'communication.the_users_policy_does_not_support_the_chosen_trip_type_but_you_can_still_proceed_with_the_request.':
    {},
  'communication.this_cabin_class_is_a_policy_exception': {
    en: 'This cabin class is a policy exception',
  },
  'communication.this_destination_is_a_policy_exception.': {
    en: 'This destination is a policy exception.',
  },
  'communication.this_origin_is_a_policy_exception.': { en: 'This origin is a policy exception.' },
  'communication.user_policy_does_not_support_the_choosen_destination': {},
  'communication.user_policy_does_not_support_the_chosen_cabin_class': {},
  'communication.user_policy_only_supports_count_dependents_one': {
    en: "The user's policy only supports {{count}} dependent, but you can still proceed with the request.",
    ar: 'تدعم سياسة المستخدم فقط تابع واحد، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.user_policy_only_supports_count_dependents_other': {
    en: "The user's policy only supports {{count}} dependents, but you can still proceed with the request.",
  },
  'communication.user_policy_only_supports_count_dependents_two': {
    ar: 'تدعم سياسة المستخدم فقط تابعان، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.user_policy_only_supports_count_dependents_few': {
    ar: 'تدعم سياسة المستخدم فقط {{count}} تابعين، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.user_policy_only_supports_count_dependents_many': {
    ar: 'تدعم سياسة المستخدم فقط {{count}} تابع، ولكن لا يزال بإمكانك متابعة الطلب.',
  },
  'communication.you_are_not_enrolled_in_any_policy': {
    en: 'You are currently not enrolled in an annual flight ticket policy.',
  },
  'description.provide_the_primary_contact_information_for_receiving_flight_ticket_details': {
    en: 'Provide the primary contact information for receiving flight ticket details',
  },
  'placeholder.select_depature_date': { en: 'Select departure date' },
  'placeholder.select_return_date': { en: 'Select return date' },
  'title.primary_contact': { en: 'Primary contact' },
  'label.cabin_class': { en: 'Cabin class' },
  'label.depature_date': { en: 'Departure date' },
  'label.flight_details': { en: 'Flight details' },
  'label.flight_ticket': { en: 'Flight ticket' },
  'label.one_way': {},
  'label.original_balance': { en: 'Original balance' },
  'label.return_date': { en: 'Return date' },
  'label.round_trip': {},
  'label.ticket_details': {},
  'label.tickets': { en: 'Tickets' },
  'label.tickets_balance_details': { en: 'Tickets balance details' },
  'label.traveler_information': { en: 'Traveler information' },
  'label.trip_type': { en: 'Trip type' },
  business_trip: { en: 'Business Trip' },
  business_trip_details: { en: 'Business Trip Details' },
  business_trip_duration: { en: 'Business Trip Duration' },
  departureDate: { en: 'Departure Date' },
  destination: { en: 'Destination' },
  early_departure: { en: 'Allowed shortage' },
  flight_ticket: { en: 'Flight ticket' },
  flightTicket: { en: 'Flight Ticket' },
  kindly_select_a_destination: { en: 'Kindly select Destination' },
  Kindly_select_departure_date: { en: 'Kindly select departure date' },
  Kindly_select_returen_date: { en: 'Kindly select return date' },
  return_date_should_be_grater_than_start_date: {},
  'label.number_of_tickets': { en: 'Number of tickets' },
  'label.ticket_coverage': {},
  'label.trip_details': {},
} satisfies Dictionary;

/*
 * Checks the flight form through its settings: the faults found in the flight step, the identity
 * taken from the profile, the alert about the calling code, and the choices the form relies on.
 * Expected faults are translation keys, compared after translation.
 */
import { expect, test } from 'vitest';
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { type TranslationKey, t } from '@/i18n/i18n';
import { getAirports, getCabinClasses } from './flightChoices';
import { type FlightTicketFormValues, getFlightForm } from './flightForm';

/**
 * No leave is passed, so these are the settings of a ticket filed alone.
 */
const begin = (offer: NewFlightTicketRequestData) => getFlightForm(offer, 'flight', undefined);
/**
 * Without a policy the default classes apply, which makes 'economy' a valid cabin below.
 */
const { empty, schema } = begin({
  travel_destination_airports: {
    1: { id: 1, name_i18n: 'Riyadh', code: 'RUH' },
    2: { id: 2, name_i18n: 'Jeddah', code: 'JED' },
  },
});
/**
 * Valid as it stands for a one-way trip: the telephone has the minimum of seven digits, and the
 * empty return date doesn't matter.
 */
const flight: FlightTicketFormValues['flight'] = {
  from: '1',
  to: '2',
  departure: '2026-03-22',
  returning: '',
  cabin: 'economy',
  email: 'sara@example.com',
  telephone: '5123456',
  phoneCode: '+966',
};

// Each row breaks at most one rule, so exactly one message or none is expected. The Arabic digits
// pass because they are converted before they are counted.
test.each([
  [{}, {}, undefined],
  [{ telephone: '٥١٢٣٤٥٦٧' }, {}, undefined],
  [{ telephone: '512345' }, {}, 'Must_be_7_characters_or_more'],
  [{ telephone: '51234567890' }, {}, 'The_number_of_characters_must_not_exceed_10'],
  [{ telephone: '512-34567' }, {}, 'Must_be_a_number'],
  [{ telephone: '' }, {}, 'communcation.required'],
  [{ phoneCode: '' }, {}, 'communcation.required'],
  [{}, { isRoundTrip: true }, 'communcation.required'],
  // Neither is offered any more.
  [{ to: '3' }, {}, 'communcation.required'],
  [{ cabin: 'sleeper' }, {}, 'communcation.required'],
  [{ returning: '2026-03-29' }, { isRoundTrip: true }, undefined],
])('a flight with %j and %j', (changes, others, fault) => {
  const result = schema?.safeParse({ ...empty, ...others, flight: { ...flight, ...changes } });
  const messages = result?.error?.issues.map(({ message }) => message) ?? [];
  expect(messages).toEqual(fault ? [t(fault as TranslationKey)] : []);
});

// An Iqama takes its `id_number` '2' rather than the `document_number` '3'. A visa isn't among the
// document options, so the type falls back to 'passport'.
test.each([
  [{ document_type: 'Iqama', id_number: '2', document_number: '3' }, 'iqama', '2'],
  [{ document_type: 'Visa', passport_number: 'P1', id_number: '2' }, 'passport', 'P1'],
  [undefined, 'passport', ''],
])('the identity document %j is taken over', (identification_info, id_type, id_number) => {
  const { person } = begin({ traveler_info: { gender: 'female', identification_info } }).empty;
  expect(person).toMatchObject({ gender: 'Female', id_type, id_number });
});

// With the email wrong as well there are two faulty fields, and no alert text is returned.
test('a missing calling code is reported in an alert when nothing else is wrong', () => {
  const fault = { type: 'custom' };
  const { getMissing } = begin({});
  expect(getMissing?.({ flight: { phoneCode: fault } })).toBe('Country Code Required');
  expect(getMissing?.({ flight: { phoneCode: fault, email: fault } })).toBeUndefined();
});

const cairo = { id: 3, name_i18n: 'Cairo', code: 'CAI' };
// Airports 3 and 4 share one object on purpose: the policy's single airport replaces both, and
// with an empty policy both come back, as duplicates aren't merged.
test('without a policy all airports and classes are offered; exceptions to one come last', () => {
  const flight_ticket_policy = {
    flight_ticket_policy_airports: [{ travel_destination_airport: cairo, is_exception: true }],
    flight_classes: [{ is_exception: true, business: 'Business' }, { economy: 'Economy' }],
  };
  const offer = { flight_ticket_policy, travel_destination_airports: { 3: cairo, 4: cairo } };
  expect(getAirports(offer)).toEqual([{ id: '3', label: 'Cairo (CAI)', isException: true }]);
  expect(getCabinClasses(offer).map(({ id }) => id)).toEqual(['economy', 'business']);
  expect(getAirports({ ...offer, flight_ticket_policy: {} })).toHaveLength(2);
  expect(getCabinClasses({})).toHaveLength(4);
});

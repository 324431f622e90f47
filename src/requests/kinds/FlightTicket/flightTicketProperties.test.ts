/*
 * Checks the rows built for a ticket's details: which dependents are marked as exceptions, how one
 * dependent is described, and which facts of the trip appear.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import type { FlightTicketFacts } from './FlightTicketFacts';
import { getFlightTicketDetailsProperties } from './flightTicketProperties';
import { getFlightTicketDependentsProperties } from './travelerProperties';

type Ticket = RequestDetails & Partial<FlightTicketFacts>;

/**
 * Flattens rows to 'label key: value' for comparison; a row of a type without a value ends after
 * the colon.
 */
const read = (rows: RequestDetailsProperty[]) =>
  rows.map((row) => `${row.labelKey}: ${'value' in row ? row.value : ''}`);

// With '2' covered, indexes 0 and 1 pass and index 2 is marked. A missing number counts as 0 and
// marks everybody, while without the exception flag the number 1 has no effect.
test.each<[string, Ticket, boolean[]]>([
  [
    'the first ones',
    { exception_attributes: { exception_no_of_dependents: true }, no_of_dependents_covered: '2' },
    [false, false, true],
  ],
  [
    'nobody, without a number',
    { exception_attributes: { exception_no_of_dependents: true } },
    [true, true, true],
  ],
  ['everybody, unless it says otherwise', { no_of_dependents_covered: 1 }, [false, false, false]],
])('the policy covers %s', (_, ticket, exceptions) => {
  const dependents = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const entries = getFlightTicketDependentsProperties({ ...ticket, dependents } as Ticket, t);
  expect(entries.map(({ isPolicyException }) => isPolicyException)).toEqual(exceptions);
});

// Zero has to survive as '0%', both as a number and as a string. The passport number equals the
// document number and so isn't listed again; missing dates and the missing relation give no rows.
test.each([0, '0'])(
  'a dependent with %j of the ticket paid, and with a passport only',
  (coverage) => {
    const dependent = {
      id: 1,
      name_i18n: 'Reem',
      gender: 'FEMALE',
      id_type: 'passport',
      id_number: 'P1',
      passport_number: 'P1',
      coverage_percentage: coverage,
    };
    const ticket: Ticket = { dependents: [dependent] };
    const [entry] = getFlightTicketDependentsProperties(ticket, t);
    expect(read(entry?.properties ?? [])).toEqual([
      'label.dependent_name: Reem',
      'label.gender: Female',
      'label.document_id_type: Passport',
      'label.document_number: P1',
      'label.ticket_coverage: 0%',
    ]);
  },
);

// Null means that the trip type is unknown and gives no row, whereas false is a known one-way
// trip.
test('a ticket shows only the known facts of the trip', () => {
  const trip = (round_trip: boolean | null): Ticket => ({
    round_trip,
    travel_destinations: { origin_airport: { code: 'RUH' }, destination: { name_i18n: 'Jeddah' } },
  });
  expect(read(getFlightTicketDetailsProperties(trip(null), t))).toEqual([
    'label.from: RUH',
    'destination: Jeddah',
  ]);
  expect(read(getFlightTicketDetailsProperties(trip(false), t))).toContain(
    'label.trip_type: One way',
  );
});

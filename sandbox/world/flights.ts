/*
 * Describes the flight ticket policy and builds the offer from which a person fills in a ticket
 * request. `flightOffer` joins the fixed airports, cabin classes and policy numbers with the
 * person's details, their family and a balance counted from their own requests. The balance is
 * worked out anew on each call, so a change in a request's status shows at once. The lookups and
 * the coverage rule are exported for use outside the offer.
 */
import { today } from './attendance.ts';
import { type Day, monthsLater } from './days.ts';
import { familyOf, RELATIONS } from './family.ts';
import type { Person } from './people.ts';
import { NATIONALITIES } from './profiles/directory.ts';
import { notFound } from './Refusal.ts';
import { requestsOf } from './requests/requestStore.ts';
import type { World } from './World.ts';
import { type Words, words } from './words.ts';

/**
 * Airports count as within the policy unless the last argument says otherwise.
 */
const airport = (id: number, code: string, name: Words, isException = false) => ({
  id,
  code,
  name,
  isException,
});

/** The airports that people may choose. Exceptions lie outside of the company's flight policy. */
const AIRPORTS = [
  airport(1, 'RUH', words('Riyadh', 'الرياض')),
  airport(2, 'JED', words('Jeddah', 'جدة')),
  airport(3, 'CAI', words('Cairo', 'القاهرة')),
  airport(4, 'AMM', words('Amman', 'عمّان')),
  airport(5, 'COK', words('Kochi', 'كوتشي')),
  airport(6, 'ISB', words('Islamabad', 'إسلام آباد')),
  airport(7, 'LHR', words('London', 'لندن'), true),
];

/**
 * `key` becomes a property name in the offer, as in `{ economy: name, is_exception: false }`, so
 * renaming a key changes the shape of the answer.
 */
export const CABIN_CLASSES = [
  { key: 'economy', name: words('Economy', 'السياحية'), isException: false },
  { key: 'business', name: words('Business', 'رجال الأعمال'), isException: true },
];

/**
 * The offer reports these numbers and the calculations here use them too, so a change affects both
 * what is shown and what is counted.
 */
export const POLICY = {
  name: words('Yearly ticket', 'تذكرة سنوية'),
  ticketsPerYear: 2,
  dependentsCovered: 2,
  dependentsAllowed: 4,
  /** Up to this age a part of the ticket is paid. */
  childAge: 12,
  childShare: 50,
};

export const findAirport = (id: number) => AIRPORTS.find((each) => each.id === id) ?? notFound();

/**
 * Leaves out `isException`, which the offer puts beside the record and not inside it.
 */
export const airportRecord = ({ id, code, name }: ReturnType<typeof findAirport>) => ({
  id,
  code,
  name_i18n: name,
});

/**
 * Gives the percentage that is paid. The limit lies 12 * 13 = 156 months back, so a child counts
 * as twelve until the thirteenth birthday. If today is 2024-05-10, a birthday of 2011-05-11 gives
 * 50 and one of 2011-05-10 gives 100. Days compare correctly as text because the year comes first.
 */
export const coverageOf = (world: World, birthday: Day) =>
  birthday > monthsLater(today(world), -12 * (POLICY.childAge + 1)) ? POLICY.childShare : 100;

/**
 * Requests waiting for a decision or a correction hold a ticket just as approved ones do; other
 * statuses hold none. With one pending and one approved, 2 - 1 - 1 leaves 0, and the floor at zero
 * covers people with more requests than tickets.
 */
function ticketBalance(world: World, person: Person) {
  const own = requestsOf(world, person, 'FlightTicketRequest');
  const count = (...statuses: string[]) =>
    own.filter(({ status }) => statuses.includes(status)).length;
  const pending = count('pending', 'pending_for_correction');
  const original = POLICY.ticketsPerYear;
  return { original, pending, remaining: Math.max(0, original - pending - count('approved')) };
}

/** What somebody may ask for, and what the company knows about them already. */
export function flightOffer(world: World, person: Person) {
  // Reversing puts the last word first: "A B C" gives the last name "C" and the rest as "B", "A",
  // which is reversed again below to "A B". A name of one word leaves the first name empty.
  const [lastName = '', ...others] = person.name.en.split(' ').reverse();
  const balance = ticketBalance(world, person);
  // Matches on the English name. Without a match the offer carries `nationality` as undefined,
  // which JSON leaves out.
  const nationality = NATIONALITIES.find(({ name }) => name.en === person.nationality);
  return {
    flight_ticket_policy: {
      flight_ticket_policy_airports: AIRPORTS.map((each) => ({
        travel_destination_airport: airportRecord(each),
        is_exception: each.isException,
      })),
      flight_classes: CABIN_CLASSES.map(({ key, name, isException }) => ({
        [key]: name,
        is_exception: isException,
      })),
      only_one_way: false,
      exception_allowed: true,
      no_of_dependents_covered: POLICY.dependentsCovered,
      max_no_of_dependents_covered: POLICY.dependentsAllowed,
      dependent_restriction_operator: 'less_than_or_equal_to',
      dependent_age: POLICY.childAge,
      dependent_coverage_percentage: POLICY.childShare,
    },
    travel_destination_airports: Object.fromEntries(
      AIRPORTS.map((each) => [each.id, airportRecord(each)]),
    ),
    traveler_info: {
      first_name: others.reverse().join(' '),
      last_name: lastName,
      name_on_passport: person.name.en.toUpperCase(),
      gender: person.gender,
      date_of_birth: person.dateOfBirth,
      nationality: nationality && { id: nationality.id, name_i18n: nationality.name },
      email: person.email,
      telephone: person.phone,
      identification_info: {
        document_type: person.nationality === 'Saudi' ? 'National_ID' : 'Iqama',
        id_number: person.identityNumber,
        passport_expiry_date: monthsLater(today(world), 30),
      },
    },
    ticket_balance: balance,
    never_enrolled: false,
    no_balance_left: balance.remaining === 0,
    dependents_data: {
      dependents: familyOf(person).map(({ id, ...member }) => ({
        ...member,
        family_detail_id: id,
      })),
      relationships_i18n: RELATIONS,
    },
  };
}

/** Countries that issue documents. */
export const TRAVEL_DESTINATIONS = [
  words('Saudi Arabia', 'السعودية'),
  words('Egypt', 'مصر'),
  words('India', 'الهند'),
  words('Pakistan', 'باكستان'),
  words('Jordan', 'الأردن'),
  words('Philippines', 'الفلبين'),
  words('Yemen', 'اليمن'),
  words('Kuwait', 'الكويت'),
  words('Sudan', 'السودان'),
  words('United Kingdom', 'المملكة المتحدة'),
].map((name, index) => ({ id: index + 1, name_i18n: name }));

/*
 * Derives a person's contracts and probation from the joining date and the world's current day,
 * without storing them. Contracts follow one another in steps of a year, so a new one appears by
 * itself on each anniversary.
 */
import { today } from '../attendance.ts';
import { addDays, type Day } from '../days.ts';
import type { Person } from '../people.ts';
import type { World } from '../World.ts';
import { dateOf, words } from '../words.ts';

const PROBATION_DAYS = 90;

const ACTIVE = words('Active', 'ساري');
const INACTIVE = words('Inactive', 'منتهي');

const yearsAfter = (day: Day, years: number): Day =>
  `${Number(day.slice(0, 4)) + years}${day.slice(4)}`;

/** One contract after the other since the person joined, the present one first. */
export function contractsOf(world: World, person: Person) {
  const contracts = [];
  // Days compare as text, year first. Somebody who joins after today gets an empty list.
  for (let start = person.joiningDate; start <= today(world); start = yearsAfter(start, 1)) {
    // Ends the day before the next one starts: 2021-09-05 leads to 2022-09-04. A contract that
    // ends today is still active.
    const end = addDays(yearsAfter(start, 1), -1);
    const isActive = end >= today(world);
    // The length is read before the insertion, so the oldest contract of person 12 is 1200 and the
    // next 1201; ids stay the same as newer ones are put in front.
    contracts.unshift({
      id: person.id * 100 + contracts.length,
      contract_type_i18n: words('Fixed-term contract', 'عقد محدد المدة'),
      status: isActive ? 'active' : 'inactive',
      status_i18n: isActive ? ACTIVE : INACTIVE,
      contract_period_i18n: words('One year', 'سنة واحدة'),
      start_date: dateOf(start),
      end_date: dateOf(end),
    });
  }
  return contracts;
}

export const probationOf = ({ joiningDate }: Person) => ({
  duration: PROBATION_DAYS,
  end_date: addDays(joiningDate, PROBATION_DAYS),
});

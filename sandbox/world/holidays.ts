/*
 * Declares holidays and lists those of one person. A declaration is kept once for the world, and
 * its days are also added to the punching record of each person it is given for. `holidaysOf`
 * joins the two again: the record tells which days are free, the declaration gives them a name.
 */
import { type Day, listDays } from './days.ts';
import type { Person } from './people.ts';
import { punchingOf } from './schedule.ts';
import { type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

export type Holiday = {
  name: Words;
  from: Day;
  /**
   * The last day off, itself included.
   */
  to: Day;
  /** For whom it is; empty lists mean everybody. */
  groups: { departments: Words[]; locations: Words[]; business_units: Words[] };
};

const EVERYBODY = { departments: [], locations: [], business_units: [] };

const getHolidays = worldState((): Holiday[] => []);

export function declareHoliday(
  world: World,
  people: readonly Person[],
  { groups = {}, ...holiday }: Omit<Holiday, 'groups'> & { groups?: Partial<Holiday['groups']> },
) {
  // Groups that are left out become empty lists, so a declaration for one department still has all
  // three.
  getHolidays(world).push({ ...holiday, groups: { ...EVERYBODY, ...groups } });
  for (const person of people) {
    punchingOf(world, person).holidays.push(...listDays(holiday.from, holiday.to));
  }
}

/** Somebody's holidays within a period. Free days without a declared holiday get a general name. */
export function holidaysOf(world: World, person: Person, from: Day, to: Day): Holiday[] {
  const free = punchingOf(world, person).holidays;
  // A holiday that only partly lies in the period is returned whole. It counts as the person's
  // when its first day is among their free days.
  const declared = getHolidays(world).filter(
    (holiday) => holiday.from <= to && holiday.to >= from && free.includes(holiday.from),
  );
  const isNamed = (day: Day) =>
    declared.some((holiday) => holiday.from <= day && day <= holiday.to);
  // Each remaining day becomes a holiday of its own, even when several follow one another.
  const unnamed = free.filter((day) => from <= day && day <= to && !isNamed(day));
  const name = words('Public holiday', 'عطلة رسمية');
  return [...declared, ...unnamed.map((day) => ({ name, from: day, to: day, groups: EVERYBODY }))];
}

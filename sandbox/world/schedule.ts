import { type Amendment, amend } from './amend.ts';
import type { Place } from './companies.ts';
import { type Day, parseClockText, toClockText, weekdayOf } from './days.ts';
import { companyOf, findRole, type Person } from './people.ts';
import { Misuse } from './Refusal.ts';
import { type World, worldState } from './World.ts';

/** A shift as it is planned; times are "HH:MM", an end before the start lies on the next day. */
export type ShiftPlan = {
  start: string;
  end: string;
  /** When one may punch in; null: from an hour before the start to half an hour after it; of an open shift all of it. */
  clockIn: [from: string, to: string] | null;
  /** When one may punch out; null: from half an hour before the end to two hours after it; of an open shift all of it. */
  clockOut: [from: string, to: string] | null;
  /** Empty for a fixed shift; "open", "Timeframe" and "true" are the open ones. */
  openType: string;
  openMinutes: number;
  breakMinutes: number;
  flexibleMinutes: number;
  allowedDelay: number;
  color: string;
  placeId: number | null;
};

/** How somebody works and where they may punch. */
export type Punching = {
  policy: 'no_restriction' | 'any_location' | 'shift_location' | 'not_allowed';
  source: 'custom' | 'system';
  /** Punching in and out each have places of their own. */
  hasSeparatePlaces: boolean;
  placeIds: number[];
  punchInPlaceIds: number[];
  punchOutPlaceIds: number[];
  /** 0 is Sunday. */
  workdays: number[];
  shifts: ShiftPlan[];
  holidays: Day[];
};

const OFFICE_HOURS: ShiftPlan = {
  start: '09:00',
  end: '17:00',
  clockIn: null,
  clockOut: null,
  openType: '',
  openMinutes: 480,
  breakMinutes: 30,
  flexibleMinutes: 0,
  allowedDelay: 15,
  color: '#A6D98D',
  placeId: null,
};

const getPunchings = worldState(() => new Map<number, Punching>());

export function punchingOf(world: World, person: Person): Punching {
  const known = getPunchings(world).get(person.id);
  if (known) return known;
  const placeIds = companyOf(world, person).places.map(({ id }) => id);
  const punching: Punching = {
    policy: 'any_location',
    source: 'system',
    hasSeparatePlaces: false,
    placeIds,
    punchInPlaceIds: placeIds,
    punchOutPlaceIds: placeIds,
    workdays: [0, 1, 2, 3, 4],
    shifts: [{ ...OFFICE_HOURS, placeId: placeIds[0] ?? null }],
    holidays: [],
  };
  getPunchings(world).set(person.id, punching);
  return punching;
}

export function placesOf(world: World, person: Person, ids: number[]): Place[] {
  return companyOf(world, person).places.filter(({ id }) => ids.includes(id));
}

export function planFor(punching: Punching, day: Day): ShiftPlan[] {
  const isWorkday = punching.workdays.includes(weekdayOf(day)) && !punching.holidays.includes(day);
  return isWorkday ? punching.shifts : [];
}

const minuteOf = (text: string): number => {
  const minute = parseClockText(text);
  if (minute === undefined) throw new Misuse(`"${text}" is no time of day`);
  return minute;
};

/** A shift's times in minutes since the midnight before it starts. */
export function spanOf(plan: ShiftPlan) {
  const start = minuteOf(plan.start);
  const after = (text: string, earliest: number) => {
    const minute = minuteOf(text);
    return minute < earliest ? minute + 1440 : minute;
  };
  const end = after(plan.end, start);
  // An open shift begins and ends whenever somebody likes between its own times.
  const isOpen = plan.openType !== '';
  const inFrom = plan.clockIn ? minuteOf(plan.clockIn[0]) : isOpen ? start : start - 60;
  const inTo = plan.clockIn ? after(plan.clockIn[1], inFrom) : isOpen ? end : start + 30;
  const outFrom = plan.clockOut ? after(plan.clockOut[0], start) : isOpen ? start : end - 30;
  const outTo = plan.clockOut ? after(plan.clockOut[1], outFrom) : isOpen ? end : end + 120;
  return { start, end, inFrom, inTo, outFrom, outTo };
}

/** Between two shifts of a day, the windows that nobody has given end and begin half-way. */
function keepWindowsApart(shifts: readonly ShiftPlan[]) {
  for (const [index, next] of shifts.slice(1).entries()) {
    const plan = shifts[index] as ShiftPlan;
    const earlier = spanOf(plan);
    const later = spanOf(next);
    if (earlier.outTo < later.inFrom) continue;
    const middle = Math.ceil((earlier.end + later.start) / 2);
    const outTo = Math.max(earlier.end, middle - 1);
    plan.clockOut ??= [toClockText(earlier.outFrom), toClockText(outTo)];
    next.clockIn ??= [toClockText(middle), toClockText(later.inTo)];
  }
}

/** Changes how people work, by their name in the scenario or their id. A shift may give only what differs from office hours. */
type PunchingChanges = Record<
  string,
  Omit<Amendment<Punching>, 'shifts'> & { shifts?: Partial<ShiftPlan>[] }
>;

export function changePunching(world: World, changes: PunchingChanges) {
  for (const [role, { shifts, ...change }] of Object.entries(changes)) {
    const person = findRole(world, role);
    const punching = punchingOf(world, person);
    amend(punching, change, `punching.${role}`);
    if (!shifts) continue;
    punching.shifts = shifts.map((shift, index) => {
      const plan = { ...OFFICE_HOURS, placeId: punching.placeIds[0] ?? null };
      amend(plan, shift, `punching.${role}.shifts.${index}`);
      spanOf(plan);
      return plan;
    });
    keepWindowsApart(punching.shifts);
  }
}

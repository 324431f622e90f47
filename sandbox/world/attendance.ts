import { findAbsence } from './absences.ts';
import { now } from './clock.ts';
import { addDays, type Day, dayAt, instantOf, minuteAt, RIYADH, weekdayOf } from './days.ts';
import { companyOf, type Person } from './people.ts';
import { planFor, punchingOf, type ShiftPlan, spanOf } from './schedule.ts';
import { typicalPunches } from './typicalDays.ts';
import { nextId, type World, worldState } from './World.ts';

type PunchMethod = 'geofencing' | 'biometric' | 'manual' | 'correction_punch_request';

export type PunchLog = {
  id: number;
  day: Day;
  /** Instant in milliseconds. */
  at: number;
  type: 'in' | 'out' | null;
  method: PunchMethod;
  placeId: number | null;
  position: { latitude: string; longitude: string } | null;
  isInsideWindow: boolean;
};

export type Shift = {
  id: number;
  /** The day on which it starts. */
  day: Day;
  plan: ShiftPlan;
  in: PunchLog | null;
  out: PunchLog | null;
  breakMinutes: number;
  breakStartedAt: number | null;
};

type WorkDay = {
  id: number;
  personId: number;
  day: Day;
  shifts: Shift[];
  logs: PunchLog[];
  /** Made up as history, not punched in this world. */
  isHistory: boolean;
};

type Attendance = { days: Map<string, WorkDay>; firstDay: Day };

const getAttendance = worldState(
  (world): Attendance => ({ days: new Map(), firstDay: dayAt(now(world)) }),
);

export const today = (world: World): Day => dayAt(now(world));

/** Somebody's day with its shifts. Days before the world began have a typical history. */
export function workDay(world: World, person: Person, day: Day): WorkDay {
  const attendance = getAttendance(world);
  if (today(world) < attendance.firstDay) attendance.firstDay = today(world);
  const isHistory = day < attendance.firstDay;
  const key = `${person.id} ${day}`;
  const known = attendance.days.get(key);
  // When the world's clock is turned back, days with a made-up history are in the future again.
  if (known && known.isHistory === isHistory && isCurrent(world, person, known)) return known;
  const made = makeDay(world, person, day, isHistory);
  attendance.days.set(key, made);
  return made;
}

/** A shift of the day by its number, or the first one. */
export function findShift(world: World, person: Person, day: Day, shiftId: number | null) {
  const { shifts } = workDay(world, person, day);
  return shifts.find(({ id }) => id === shiftId) ?? shifts[0];
}

/**
 * Whether a stored day still fits the schedule. Only a day without punches follows later changes.
 */
function isCurrent(world: World, person: Person, { day, logs, shifts, isHistory }: WorkDay) {
  const plan = planFor(punchingOf(world, person), day);
  const isPlanned =
    shifts.length === plan.length && shifts.every((shift, index) => shift.plan === plan[index]);
  return isHistory || logs.length > 0 || isPlanned;
}

function makeDay(world: World, person: Person, day: Day, isHistory: boolean): WorkDay {
  const workday: WorkDay = {
    id: nextId(world),
    personId: person.id,
    day,
    shifts: planFor(punchingOf(world, person), day).map((plan) => ({
      id: nextId(world),
      day,
      plan,
      in: null,
      out: null,
      breakMinutes: 0,
      breakStartedAt: null,
    })),
    logs: [],
    isHistory,
  };
  const absence = findAbsence(world, person.id, day);
  if (isHistory && (!absence || absence.isHalfDay)) {
    for (const [index, shift] of workday.shifts.entries()) {
      const { start, end } = spanOf(shift.plan);
      const typical = typicalPunches(person.id, day, index);
      const offset = offsetOf(world, person, shift.plan);
      const { method = 'geofencing', stray } = typical;
      const add = (type: 'in' | 'out', minute: number) =>
        addPunch(world, workday, shift, type, instantOf(day, minute, offset), method);
      if (typical.in !== null) add('in', start + typical.in);
      if (stray !== undefined) {
        const at = instantOf(day, start + stray, offset);
        addPunch(world, workday, undefined, null, at, method, { placeId: null, position: null });
      }
      if (typical.out !== null) add('out', end + typical.out);
      if (typical.in !== null) shift.breakMinutes = Math.min(30, shift.plan.breakMinutes);
    }
  }
  return workday;
}

export function addPunch(
  world: World,
  workday: WorkDay,
  shift: Shift | undefined,
  type: 'in' | 'out' | null,
  at: number,
  method: PunchMethod,
  where: Pick<PunchLog, 'placeId' | 'position'> = {
    placeId: shift?.plan.placeId ?? null,
    position: null,
  },
): PunchLog {
  const isInsideWindow = shift !== undefined;
  const log = { id: nextId(world), day: workday.day, at, type, method, isInsideWindow, ...where };
  workday.logs.push(log);
  if (shift && type) shift[type] = log;
  return log;
}

/** Seconds by which a shift's place is ahead of UTC. */
export function offsetOf(world: World, person: Person, plan: ShiftPlan): number {
  const place = companyOf(world, person).places.find(({ id }) => id === plan.placeId);
  return place ? (place.timezone ?? 0) : RIYADH;
}

/**
 * The shift that can be punched now: from its first minute for punching in to its last one for
 * punching out. Where two can be, it is the one that somebody is in.
 */
export function openShift(
  world: World,
  person: Person,
): { workday: WorkDay; shift: Shift } | undefined {
  const time = now(world);
  // A shift may begin at midnight, a place may be a day ahead of the office, and last night's shift
  // may still run.
  const open = [1, 0, -1].flatMap((count) => {
    const day = addDays(today(world), count);
    const workday = workDay(world, person, day);
    const shift = workday.shifts.findLast(({ plan }) => {
      const { inFrom, outTo } = spanOf(plan);
      const offset = offsetOf(world, person, plan);
      return instantOf(day, inFrom, offset) <= time && time < instantOf(day, outTo + 1, offset);
    });
    return shift ? { workday, shift } : [];
  });
  return open.find(({ shift }) => shift.in && !shift.out) ?? open[0];
}

/**
 * The shifts that concern somebody on a day. Clients read times without dates, so after midnight last night's
 * shift stands in the place of tonight's.
 */
export function shiftsOn(world: World, person: Person, day: Day): Shift[] {
  const { shifts } = workDay(world, person, day);
  if (day !== today(world)) return shifts;
  const open = openShift(world, person);
  const minute = minuteAt(now(world));
  const own = shifts.filter(({ plan }) => {
    const { outTo } = spanOf(plan);
    return outTo < 1440 || minute > outTo - 1440;
  });
  return open && open.workday.day < day ? [open.shift, ...own] : own;
}

export const isHoliday = (world: World, person: Person, day: Day) =>
  punchingOf(world, person).holidays.includes(day);

export const isDayOff = (world: World, person: Person, day: Day) =>
  !punchingOf(world, person).workdays.includes(weekdayOf(day));

export const findWorkDay = (world: World, id: number): WorkDay | undefined =>
  [...getAttendance(world).days.values()].find((workday) => workday.id === id);

/*
 * Turns shifts, punches and days into the records that attendance calls answer with. measure is
 * the base: it compares the punches with the plan and gives minutes, which the shift records and
 * dayRecord then pick from. The shift records build on one another, from planRecord through
 * punchedShift and measuredShift to workedShift, so a field changed in an early one reaches the
 * later ones. dayRecord adds up a day's shifts and lets the caller choose their shape through
 * toShift.
 */
import { findAbsence } from './absences.ts';
import {
  isDayOff,
  isHoliday,
  offsetOf,
  type PunchLog,
  type Shift,
  shiftsOn,
  today,
  workDay,
} from './attendance.ts';
import { now } from './clock.ts';
import type { Place } from './companies.ts';
import { type Day, dayAt, instantOf, minuteAt, RIYADH, toClockText, toLongDay } from './days.ts';
import { eitherForm } from './eitherForm.ts';
import { companyOf, getPerson, type Person } from './people.ts';
import { spanOf } from './schedule.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

/** Forms and profiles show only the address of a place. */
export const addressRecord = ({ id, address }: Place) => ({ id, address_i18n: address });

export const placeRecord = (place: Place) => ({
  id: place.id,
  latitude: eitherForm(place.id, place.latitude, String(place.latitude)),
  longitude: eitherForm(place.id, place.longitude, String(place.longitude)),
  radius: place.radius,
  address_en: place.address.en,
  address_ar: place.address.ar,
  address_i18n: place.address,
  timezone: place.timezone,
});

/**
 * logRecord looks a punch's method up here, so a new method needs an entry.
 */
const METHODS = {
  geofencing: words('Phone, with position', 'الهاتف مع الموقع'),
  biometric: words('Fingerprint reader', 'جهاز البصمة'),
  manual: words('Entered by hand', 'إدخال يدوي'),
  correction_punch_request: words('Corrected on request', 'تصحيح بناءً على طلب'),
};

/** A punch that was entered by hand: the manager did that on the day after. */
function writtenBy(world: World, person: Person, log: PunchLog) {
  // Somebody without a manager is named as the author of their own entry.
  const author = person.managerId === null ? person : getPerson(world, person.managerId);
  return { created_by: author.name, created_at: new Date(log.at + 86_400_000).toISOString() };
}

export function logRecord(world: World, person: Person, log: PunchLog) {
  const place = companyOf(world, person).places.find(({ id }) => id === log.placeId);
  // A punch without a known place is read in Riyadh time, but a place that has no timezone counts
  // as UTC. offsetOf has the same rule for shifts.
  const offset = place ? (place.timezone ?? 0) : RIYADH;
  // The coordinates of the punch itself go before those of the place, and are null if there is
  // neither. Only a geofencing punch without a place counts as outside.
  return {
    id: log.id,
    ...eitherForm(log.id, {}, { date: toLongDay(dayAt(log.at, offset)) }),
    punch_time: toClockText(minuteAt(log.at, offset)),
    punch_type: log.type,
    punch_type_i18n:
      log.type === 'in' ? words('Punch in', 'تسجيل دخول') : words('Punch out', 'تسجيل خروج'),
    reporting_method: log.method,
    reporting_method_i18n: METHODS[log.method],
    // The real service misspells this name.
    punche_inside_window: log.isInsideWindow,
    location: {
      latitude: log.position?.latitude ?? place?.latitude ?? null,
      longitude: log.position?.longitude ?? place?.longitude ?? null,
      name: place?.name ?? '',
      is_out_of_geo_location: log.method === 'geofencing' && !place,
    },
    manual_log_info: log.method === 'manual' ? writtenBy(world, person, log) : null,
    additional_info:
      log.method === 'manual' ? words('Reader was broken', 'تعطل جهاز البصمة') : null,
  };
}

/** The minutes of a shift: scheduled, worked, late and so on. */
export function measure(world: World, person: Person, shift: Shift) {
  // Each distance is taken between clock minutes and never falls below 0. From 08:00:50 to
  // 08:01:10 is 1 minute, though only 20 seconds passed, and punching in before the start gives a
  // delay of 0, not a negative one.
  const { day } = shift;
  const { start, end } = spanOf(shift.plan);
  const offset = offsetOf(world, person, shift.plan);
  // Start and end are minutes of the day at the shift's place, so its offset is needed to compare
  // them with the instants of the punches.
  const startsAt = instantOf(day, start, offset);
  const endsAt = instantOf(day, end, offset);
  // Whole minutes of the clock, so that sums agree with the times that people read.
  const minutes = (from: number, to: number) =>
    Math.max(0, Math.floor(to / 60_000) - Math.floor(from / 60_000));
  // An open shift is measured by its length alone: its schedule is openMinutes, and isFixed below
  // keeps its delay and shortage at 0.
  const scheduled = shift.plan.openType ? shift.plan.openMinutes : end - start;
  const worked =
    shift.in && shift.out
      ? Math.max(0, minutes(shift.in.at, shift.out.at) - shift.breakMinutes)
      : 0;
  const isFixed = !shift.plan.openType;
  // This looks at the planned end, not at the last minute for punching out, so a shift can have
  // ended while somebody may still punch out.
  const hasEnded = now(world) > endsAt;
  // The difference adds the break back, because worked has already lost it. With 480 minutes
  // scheduled and 480 between the punches, of which 30 were a break, worked is 450 and the
  // difference 0. Until the punch out it stays 0.
  return {
    scheduled,
    worked,
    difference: shift.out ? worked - scheduled + shift.breakMinutes : 0,
    delay: isFixed && shift.in ? minutes(startsAt, shift.in.at) : 0,
    shortage: isFixed && shift.out ? minutes(shift.out.at, endsAt) : 0,
    overtime: shift.out ? minutes(endsAt, shift.out.at) : 0,
    hasEnded,
  };
}

/** When and where a shift is to be worked. */
export function planRecord(world: World, person: Person, { id: shiftId, plan }: Shift) {
  const { start, end, inFrom, inTo, outFrom, outTo } = spanOf(plan);
  // A plan whose place is not among the company's gives an undefined location.
  const place = companyOf(world, person).places.find(({ id }) => id === plan.placeId);
  return {
    id: shiftId,
    shift_start_time: toClockText(start),
    shift_end_time: toClockText(end),
    clocking_in_start_time: toClockText(inFrom),
    clocking_in_end_time: toClockText(inTo),
    clocking_out_start_time: toClockText(outFrom),
    clocking_out_end_time: toClockText(outTo),
    open_shift_type: plan.openType,
    location: place && placeRecord(place),
  };
}

/** The punches behind the times of a shift or a day, which only some calls ask for. */
const logsOf = (
  world: World,
  person: Person,
  inLog?: PunchLog | null,
  outLog?: PunchLog | null,
) => ({
  in_time_log: inLog ? logRecord(world, person, inLog) : null,
  out_time_log: outLog ? logRecord(world, person, outLog) : null,
});

/** A shift as all screens but the attendance tab get it: with its punches and its tolerances. */
export function punchedShift(world: World, person: Person, shift: Shift) {
  const { plan } = shift;
  // Times are shown on the clock of the shift's place. A punch that has not happened gives empty
  // text.
  const offset = offsetOf(world, person, plan);
  const timeOf = (log: PunchLog | null) => (log ? toClockText(minuteAt(log.at, offset)) : '');
  return {
    ...planRecord(world, person, shift),
    in_time: timeOf(shift.in),
    out_time: timeOf(shift.out),
    flexible_duration: plan.flexibleMinutes,
    allowed_delay: plan.allowedDelay,
  };
}

/** A shift as the punch screen gets it: with its breaks. */
export const runningShift = (world: World, person: Person, shift: Shift) => ({
  ...punchedShift(world, person, shift),
  open_shift_duration: shift.plan.openMinutes,
  scheduled_break_duration: shift.plan.breakMinutes,
  actual_break_duration: shift.breakMinutes,
  ...(shift.breakStartedAt !== null && {
    last_break_started_at: new Date(shift.breakStartedAt).toISOString(),
  }),
  shift_color: shift.plan.color,
});

/** A shift as the forms of excuses, overtime and corrections measure it. */
export function measuredShift(world: World, person: Person, shift: Shift, hasLogs = false) {
  // Without hasLogs the spread adds nothing, so the two log fields are absent rather than null.
  const { delay, shortage, overtime, hasEnded } = measure(world, person, shift);
  return {
    ...punchedShift(world, person, shift),
    ...(hasLogs && logsOf(world, person, shift.in, shift.out)),
    delay,
    shortage,
    actual_overtime: overtime,
    is_shift_got_ended: hasEnded,
  };
}

/** A shift as the details of requests show it, with the time that was worked. */
export function workedShift(world: World, person: Person, shift: Shift) {
  // Always includes the logs. Only the part of a delay beyond the tolerance is deductable: with 15
  // minutes allowed, a delay of 20 gives 5 and one of 10 gives 0.
  const { delay, overtime, worked, difference } = measure(world, person, shift);
  return {
    ...measuredShift(world, person, shift, true),
    open_shift_duration: shift.plan.openMinutes,
    actual_work_duration: worked,
    work_difference: difference,
    total_overtime: overtime,
    deductable: Math.max(0, delay - shift.plan.allowedDelay),
  };
}

/**
 * The keys are the statuses that statusOf can return, apart from null, which dayRecord passes on
 * without a text.
 */
const STATUSES = {
  is_present: words('Present', 'حاضر'),
  is_absent: words('Absent', 'غائب'),
  incomplete: words('Incomplete', 'غير مكتمل'),
  not_required: words('Not Required', 'غير مطلوب'),
};

function statusOf(world: World, day: Day, shifts: Shift[], isFree: boolean) {
  // This goes first, so a free day stays not_required even if somebody punched. It also keeps an
  // empty list from the test with every below, which would be true for it.
  if (isFree || shifts.length === 0) return 'not_required';
  if (day > today(world)) return null;
  if (shifts.every((shift) => shift.in && shift.out)) return 'is_present';
  // One punch is enough. With two shifts, finishing the first and missing the second is
  // incomplete, not absent.
  if (shifts.some((shift) => shift.in || shift.out)) return 'incomplete';
  // Today without a punch has no status yet; the same day becomes is_absent once it is past.
  return day < today(world) ? 'is_absent' : null;
}

/** One day of somebody, as every attendance call answers it. */
export function dayRecord<ShiftRecord>(
  world: World,
  person: Person,
  day: Day,
  toShift: (world: World, person: Person, shift: Shift, hasLogs: boolean) => ShiftRecord,
  hasLogs = false,
) {
  // For today, the shifts can include last night's that is still open. The id and the logs below
  // are those of the day itself, so punch_count leaves out punches stored with the day before.
  const shifts = shiftsOn(world, person, day);
  const { id, logs } = workDay(world, person, day);
  const absence = findAbsence(world, person.id, day);
  const isOff = isDayOff(world, person, day);
  // Only a full-day absence frees the day; half a day off leaves its shifts required. The
  // comparison with true turns the undefined of a day without an absence into false.
  const isFree = isOff || isHoliday(world, person, day) || (absence && !absence.isHalfDay) === true;
  const status = statusOf(world, day, shifts, isFree);
  // Has the same order as the shifts, which total_delay relies on when it pairs them by index.
  const measures = shifts.map((shift) => measure(world, person, shift));
  const sum = (pick: (measure: (typeof measures)[number]) => number) =>
    measures.reduce((total, measure) => total + pick(measure), 0);
  // The earliest shift with a punch in and the last one with a punch out bound the day, and they
  // may be different shifts.
  const first = shifts.find((shift) => shift.in)?.in ?? null;
  const last = shifts.findLast((shift) => shift.out)?.out ?? null;
  const loose = logs.filter((log) => !log.isInsideWindow);
  // On a day without shifts, punches outside any window stand in. The first is the way in and the
  // last the way out; slice(1) keeps a single punch from being both. Three punches give the first
  // and the third, one gives only a way in.
  const [inLog, outLog] = shifts.length > 0 ? [first, last] : [loose[0], loose.slice(1).at(-1)];
  const timeOf = (log?: PunchLog | null) => (log ? toClockText(minuteAt(log.at)) : null);
  // in_punch and out_punch come from shifts only, while in_time and out_time can also show the
  // loose punches of a day without shifts.
  return {
    id,
    date: day,
    status,
    status_i18n: status && STATUSES[status],
    shift_status: 'published',
    is_day_off: isOff,
    is_holiday: isHoliday(world, person, day),
    is_on_leave: absence !== undefined && !absence.isHalfDay,
    is_excused: false,
    is_missed_shift: status === 'is_absent',
    leave_type: absence?.name.en ?? null,
    leave_type_name_i18n: absence?.name ?? '',
    in_punch: timeOf(first),
    out_punch: timeOf(last),
    in_time: timeOf(inLog),
    out_time: timeOf(outLog),
    ...(hasLogs && logsOf(world, person, inLog, outLog)),
    // Delays within the shift's tolerance don't count.
    total_delay: shifts.reduce((total, shift, index) => {
      // A delay beyond the tolerance counts in full here, unlike in workedShift. With 15 minutes
      // allowed, 20 adds 20 and 15 adds nothing.
      const delay = measures[index]?.delay ?? 0;
      return total + (delay > shift.plan.allowedDelay ? delay : 0);
    }, 0),
    total_shortage: sum(({ shortage }) => shortage),
    actual_overtime: sum(({ overtime }) => overtime),
    worked_duration: sum(({ worked }) => worked),
    difference: sum(({ difference }) => difference),
    total_scheduled_duration: sum(({ scheduled }) => scheduled),
    total_actual_work_duration: sum(({ worked }) => worked),
    total_work_difference: sum(({ difference }) => difference),
    punch_count: logs.length,
    approved_overtimes: [],
    employee_shifts: shifts.map((shift) => toShift(world, person, shift, hasLogs)),
  };
}

/*
 * Builds the attendance of somebody over a range of days: a detailed record per day, and totals
 * for the whole range. Both start from dayRecord with measuredShift; periodRecords then swaps in
 * richer shifts and the approved overtime, and takes five of its counts from periodStats. Overtime
 * comes from approved requests, not from the punches.
 */
import { findAbsence } from './absences.ts';
import { type Shift, today, workDay } from './attendance.ts';
import {
  dayRecord,
  measure,
  measuredShift,
  planRecord,
  punchedShift,
} from './attendanceRecords.ts';
import type { OvertimeFacts } from './attendanceRequests/overtime.ts';
import { attendancePolicyOf } from './attendanceRequests/policies.ts';
import { type Day, listDays, toClockText } from './days.ts';
import type { Person } from './people.ts';
import { requestsOf } from './requests/requestStore.ts';
import { spanOf } from './schedule.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

const LATE = words('Late', 'متأخر');
const EARLY = words('Early out', 'خروج مبكر');
const MISSING = words('No record', 'لا يوجد سجل');

/** A shift as the attendance tab shows it, with a remark on each punch. */
function shiftDetails(world: World, person: Person, shift: Shift) {
  const { in_time, out_time } = punchedShift(world, person, shift);
  // What is left in measured includes the difference, which is used below unless the whole shift
  // was missed.
  const { scheduled, worked, delay, shortage, hasEnded, ...measured } = measure(
    world,
    person,
    shift,
  );
  const { start, end } = spanOf(shift.plan);
  // A delay equal to the tolerance is not late. With 15 minutes allowed, 15 passes, while 20 is
  // late and gives a deduction with a reflection of 5.
  const isLate = delay > shift.plan.allowedDelay;
  const isHalfDay = findAbsence(world, person.id, shift.day)?.isHalfDay === true;
  // Without any punch, the whole shift is missing.
  const difference = hasEnded && !shift.in ? -scheduled : measured.difference;
  // A punch counts as missing only once the shift's end has passed; until then its absence brings
  // no remark.
  const isMissing = (punch: unknown) => hasEnded && !punch;
  // The text is null for a missed punch and empty for one that is on time or still to come. A late
  // punch overrides both.
  const inText = isMissing(shift.in) ? null : '';
  return {
    ...planRecord(world, person, shift),
    color: shift.plan.color,
    shift_duration: scheduled,
    allowed_delay_time: toClockText(start + shift.plan.allowedDelay),
    allowed_shortage_time: toClockText(end),
    half_day_leave_type: isHalfDay ? 'half_day' : '',
    in_time: {
      value: in_time || null,
      is_late: isLate,
      message: isLate ? LATE : isMissing(shift.in) ? MISSING : '',
      // The client compares this text, so it is English in every language.
      text: isLate ? 'Late in' : inText,
    },
    out_time: {
      value: out_time || null,
      is_early_out: shortage > 0,
      message: shortage > 0 ? EARLY : isMissing(shift.out) ? MISSING : '',
    },
    worked_duration: worked,
    work_difference: difference,
    difference,
    deductions: isLate
      ? [
          {
            employee_shift_id: shift.id,
            type_i18n: words('Delay', 'تأخير'),
            actual: delay,
            allowed: shift.plan.allowedDelay,
            reflection: delay - shift.plan.allowedDelay,
          },
        ]
      : [],
  };
}

/** The approved overtime of a day, with the shift that it extends. */
function approvedOvertimes(world: World, person: Person, day: Day) {
  const { overtimeRate } = attendancePolicyOf(world, person);
  // The day's first shift stands in when a request names none. On a day without shifts the id
  // stays undefined.
  const [shift] = workDay(world, person, day).shifts;
  // One request can cover several days, so only its entries for this day are taken. The request's
  // own rate goes before the policy's: 90 minutes at a rate of 1.5 give a reflection of 135.
  return requestsOf<OvertimeFacts>(world, person, 'OvertimeRequest')
    .filter(({ status }) => status === 'approved')
    .flatMap(({ facts }) =>
      facts.days
        .filter(({ date }) => date === day)
        .map(({ minutes, shiftId }) => ({
          employee_shift_id: shiftId ?? shift?.id,
          duration: minutes,
          hour_rate: facts.rate ?? overtimeRate,
          overtime_reflection: Math.round(minutes * (facts.rate ?? overtimeRate)),
        })),
    );
}

export function periodRecords(world: World, person: Person, from: Day, to: Day) {
  // The keys after the spread replace those of dayRecord: its empty overtime list and its plainer
  // shifts. The shifts here are the day's own from workDay, whereas dayRecord takes its totals
  // over shiftsOn, which for today can include last night's shift.
  const days = listDays(from, to).map((day) => ({
    ...dayRecord(world, person, day, measuredShift),
    approved_overtimes: approvedOvertimes(world, person, day),
    employee_shifts: workDay(world, person, day).shifts.map((shift) =>
      shiftDetails(world, person, shift),
    ),
  }));
  const { present, absent, incomplete, late_in, early_out } = periodStats(world, person, from, to);
  return {
    records: days,
    stats: { present, absent, incomplete, late_in, early_out },
    // Payroll deducts a day that somebody missed.
    days_with_transctions: days
      .filter(({ status }) => status === 'is_absent')
      .map(({ date }) => date),
  };
}

export function periodStats(world: World, person: Person, from: Day, to: Day) {
  // measuredShift is needed here because the late_in count reads delay and allowed_delay from each
  // shift.
  const days = listDays(from, to).map((day) => dayRecord(world, person, day, measuredShift));
  const count = (test: (day: (typeof days)[number]) => boolean | undefined) =>
    days.filter(test).length;
  // Sums take only days before today, so that a day still running doesn't show up as a lack of
  // work. The counts and the overtime cover the entire range.
  const sum = (pick: (day: (typeof days)[number]) => number) =>
    days.filter(({ date }) => date < today(world)).reduce((total, day) => total + pick(day), 0);
  const worked = sum(({ worked_duration }) => worked_duration);
  // A day that required no work adds nothing to the schedule, though its work still counts.
  // Working 480 minutes on a holiday thus raises total_differences by 480.
  const scheduled = sum((day) =>
    day.status === 'not_required' ? 0 : day.total_scheduled_duration,
  );
  // The counts overlap and don't add up to the number of days: a day off is also not_required, and
  // a coming workday with no status is in none of the first three.
  return {
    present: count(({ status }) => status === 'is_present'),
    absent: count(({ status }) => status === 'is_absent'),
    incomplete: count(({ status }) => status === 'incomplete'),
    late_in: count(({ employee_shifts }) =>
      employee_shifts.some(({ delay, allowed_delay }) => delay > allowed_delay),
    ),
    early_out: count(({ total_shortage }) => total_shortage > 0),
    not_required: count(({ status }) => status === 'not_required'),
    day_off: count(({ is_day_off }) => is_day_off),
    unscheduled: count(
      ({ is_day_off, employee_shifts }) => !is_day_off && employee_shifts.length === 0,
    ),
    leave: count(({ is_on_leave }) => is_on_leave),
    full_day_excuse: 0,
    business_trip: 0,
    holiday: count(({ is_holiday }) => is_holiday),
    total_work_duration: worked,
    total_scheduled_duration: scheduled,
    total_differences: worked - scheduled,
    total_overtime: days
      .flatMap(({ date }) => approvedOvertimes(world, person, date))
      .reduce((total, { duration }) => total + duration, 0),
  };
}

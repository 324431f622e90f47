import { findAbsence, getAbsences } from './absences.ts';
import { isHoliday, type Shift, workDay } from './attendance.ts';
import { dayRecord, measure, shiftRecord } from './attendanceRecords.ts';
import { type Day, listDays, toClockText } from './days.ts';
import { type Person, subordinatesOf } from './people.ts';
import { spanOf } from './schedule.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

const LATE = words('Late', 'متأخر');
const EARLY = words('Early out', 'خروج مبكر');

/** A shift as the attendance tab shows it, with a word on each punch. */
function shiftDetails(world: World, person: Person, shift: Shift) {
  const { in_time, out_time, ...record } = shiftRecord(world, person, shift);
  const { scheduled, worked, difference, delay, shortage } = measure(world, person, shift);
  const { start, end } = spanOf(shift.plan);
  const isLate = delay > shift.plan.allowedDelay;
  return {
    ...record,
    color: shift.plan.color,
    shift_duration: scheduled,
    allowed_delay_time: toClockText(start + shift.plan.allowedDelay),
    allowed_shortage_time: toClockText(end),
    half_day_leave_type: '',
    in_time: {
      value: in_time || null,
      is_late: isLate,
      message: isLate ? LATE : '',
      text: isLate ? 'late' : null,
    },
    out_time: {
      value: out_time || null,
      is_early_out: shortage > 0,
      message: shortage > 0 ? EARLY : '',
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

export function periodRecords(world: World, person: Person, from: Day, to: Day) {
  const days = listDays(from, to).map((day) => ({
    ...dayRecord(world, person, day),
    employee_shifts: workDay(world, person, day).shifts.map((shift) =>
      shiftDetails(world, person, shift),
    ),
  }));
  return {
    records: days,
    stats: periodStats(world, person, from, to),
    days_with_transctions: days
      .filter(({ punch_count }) => punch_count > 0)
      .map(({ date }) => date),
  };
}

export function periodStats(world: World, person: Person, from: Day, to: Day) {
  const days = listDays(from, to).map((day) => dayRecord(world, person, day));
  const count = (test: (day: (typeof days)[number]) => boolean | undefined) =>
    days.filter(test).length;
  const sum = (pick: (day: (typeof days)[number]) => number) =>
    days.reduce((total, day) => total + pick(day), 0);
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
    total_work_duration: sum(({ worked_duration }) => worked_duration),
    total_scheduled_duration: sum(({ total_scheduled_duration }) => total_scheduled_duration),
    total_differences: sum(({ difference }) => difference),
    total_overtime: 0,
  };
}

const APPROVED = words('Approved', 'موافق عليه');

/** Leaves and holidays of a period, one's own and the team's. */
export function calendarDetails(world: World, person: Person, from: Day, to: Day) {
  const team = subordinatesOf(world, person);
  const days = listDays(from, to);
  const holidays = days.filter((day) => isHoliday(world, person, day));
  const holidayRecord = (day: Day) => ({
    name_i18n: words('Public holiday', 'عطلة رسمية'),
    from_date: day,
    to_date: day,
    group_names: { departments: [], locations: [], business_units: [] },
  });
  const leaveDays = (people: Person[]) =>
    days.flatMap((day) => {
      const leaves = people.flatMap(({ id }) => findAbsence(world, id, day) ?? []);
      const holidaysOfDay = holidays.includes(day) ? [holidayRecord(day)] : [];
      if (leaves.length + holidaysOfDay.length === 0) return [];
      const leave_requests = leaves.map((absence) => ({
        id: absence.requestId,
        from: absence.from,
        to: absence.to,
        leave_type_i18n: absence.name,
        status: 'approved',
        status_i18n: APPROVED,
      }));
      return [{ date: day, leave_requests, holidays: holidaysOfDay }];
    });
  const datesOf = (people: Person[]) =>
    leaveDays(people)
      .filter(({ leave_requests }) => leave_requests.length > 0)
      .map(({ date }) => date);
  return {
    dates_details: {
      my_holidays_dates: holidays,
      team_holidays_dates: team.length > 0 ? holidays : [],
      my_leave_requests_dates: datesOf([person]),
      team_leave_requests_dates: datesOf(team),
    },
    upcoming_holidays: holidays.map(holidayRecord),
    can_show_team_leaves: team.length > 0,
    team_leave_requests_status_count: {
      pending: 0,
      approved: getAbsences(world).filter(
        (absence) =>
          team.some(({ id }) => id === absence.personId) &&
          absence.from <= to &&
          absence.to >= from,
      ).length,
    },
    my_leaves: leaveDays([person]),
    team_leaves: leaveDays(team),
  };
}

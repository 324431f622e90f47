import { Hono } from 'hono';
import { z } from 'zod';
import { dayText, flag } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { findWorkDay, today } from '../world/attendance.ts';
import { periodRecords, periodStats } from '../world/attendancePeriods.ts';
import { dayRecord, logRecord, measuredShift } from '../world/attendanceRecords.ts';
import { calendarDetails } from '../world/calendarDetails.ts';
import { addDays, type Day, lastOfMonth, weekdayOf } from '../world/days.ts';
import { getPerson } from '../world/people.ts';
import { Misuse, notFound } from '../world/Refusal.ts';
import { getReminders } from '../world/reminders.ts';

const dayLookup = z.object({
  dates: z.union([dayText, z.array(dayText)]),
  include_attendance_log_details: flag.default(false),
});
const period = z.object({ from: dayText, to: dayText, view_type: z.enum(['weekly', 'monthly']) });
const statsPeriod = z.object({
  view_type: z.enum(['weekly', 'monthly']),
  year: z.coerce.number(),
  month: z.coerce.number().min(1).max(12),
  day: z.coerce.number().optional(),
});
const calendarPeriod = z.object({ from_date: dayText, to_date: dayText });
const reminder = z.object({ type: z.string(), identifier: z.string() });

export const attendanceRoutes = new Hono<ServiceEnv>()
  .get('/attendance/employees/:id/records', (c) => {
    const { world, call } = c.var;
    const person = getPerson(world, readId(c));
    if ('dates' in call.query || 'dates[]' in call.query) {
      const { dates, include_attendance_log_details: hasLogs } = readQuery(c, dayLookup);
      // Schedules are published two weeks ahead; later days have no record yet.
      const isKnown = (day: Day) => day >= person.joiningDate && day <= addDays(today(world), 14);
      return ok(
        c,
        [dates]
          .flat()
          .filter(isKnown)
          .map((day) => dayRecord(world, person, day, measuredShift, hasLogs)),
      );
    }
    const { from, to } = readQuery(c, period);
    return ok(c, periodRecords(world, person, from, to));
  })
  .get('/attendance/employees/:id/records/stats', (c) => {
    const person = getPerson(c.var.world, readId(c));
    const { view_type, year, month, day = 1 } = readQuery(c, statsPeriod);
    const two = (value: number) => String(value).padStart(2, '0');
    const isWeek = view_type === 'weekly';
    const from = `${year}-${two(month)}-${two(isWeek ? day : 1)}`;
    const saturday = addDays(from, 6 - weekdayOf(from));
    // The statistics of a week end with its month at the latest.
    const to = isWeek && saturday < lastOfMonth(from) ? saturday : lastOfMonth(from);
    return ok(c, { stats: periodStats(c.var.world, person, from, to) });
  })
  .get('/attendance/employees/:id/company_calendars/details', (c) => {
    const { from_date, to_date } = readQuery(c, calendarPeriod);
    const person = getPerson(c.var.world, readId(c));
    return ok(c, calendarDetails(c.var.world, person, from_date, to_date));
  })
  .get('/attendance/records/:id/attendance_logs', (c) => {
    const { world } = c.var;
    const workday = findWorkDay(world, readId(c)) ?? notFound();
    const person = getPerson(world, workday.personId);
    return ok(c, { attendance_logs: workday.logs.map((log) => logRecord(world, person, log)) });
  })
  .get('/attendance/reminders/stats', (c) => {
    const { type, identifier } = readQuery(c, reminder);
    const key = `${type}_${identifier}_viewed`;
    return ok(c, { [key]: getReminders(c.var.world).has(`${c.var.viewer.id} ${key}`) });
  })
  .put('/attendance/reminders/mark_as_viewed', (c) => {
    const { type, identifier } = readBody(c, reminder);
    if (!type || !identifier) throw new Misuse('body.type or body.identifier is empty');
    getReminders(c.var.world).add(`${c.var.viewer.id} ${type}_${identifier}_viewed`);
    return done(c);
  });

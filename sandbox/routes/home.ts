/*
 * Feeds the home screen with an employee's leave balances, the count of incomplete attendance
 * records and the names of family members. Both routes find the employee by the id in the path and
 * reshape what the world's functions return into the client's field names.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { dayText } from '../service/fields.ts';
import { readId, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { periodStats } from '../world/attendancePeriods.ts';
import { familyOf } from '../world/family.ts';
import { balanceOf } from '../world/leaves/balances.ts';
import { LEAVE_TYPES } from '../world/leaves/leaveTypes.ts';
import { getPerson } from '../world/people.ts';

export const homeRoutes = new Hono<ServiceEnv>()
  .get('/attendance/employees/:id/attendance_overview', (c) => {
    const { date } = readQuery(c, z.object({ date: dayText }));
    const { world } = c.var;
    const person = getPerson(world, readId(c));
    // Counts from the first of the month up to the given day: for 2024-05-17 the first eight
    // characters are "2024-05-", which makes the start 2024-05-01.
    const { incomplete } = periodStats(world, person, `${date.slice(0, 8)}01`, date);
    // Goes through every leave type in the list, without choosing by gender.
    const employee_leaves = LEAVE_TYPES.map((type) => {
      const { entitled, left } = balanceOf(world, person, type);
      return {
        // The client compares this text, so it is English in every language.
        leave_type: type.name.en,
        available_balance: left,
        annual_entitlement: entitled,
        year_end_balance: left,
      };
    });
    return ok(c, { employee_leaves, incomplete_records_count: incomplete });
  })
  .get('/employees/:id/family_details/', (c) =>
    ok(c, {
      family_details: familyOf(getPerson(c.var.world, readId(c))).map(({ id, name_i18n }) => ({
        id,
        name_i18n,
      })),
    }),
  );

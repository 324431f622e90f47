/*
 * GET routes that take an id from the address, ask the world for one view of it and pass that on
 * through `ok`. Only the remarks route needs an employee as well.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readId, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { endOfServiceOf, payrunSummary, remarksOn, settlementOf } from '../world/payruns.ts';
import { getPerson } from '../world/people.ts';

/** What payroll knows of the runs that wait for an approval. */
export const payrunRoutes = new Hono<ServiceEnv>()
  .get('/finance/payruns/:id/remarks', (c) => {
    // `:id` is the payrun here, so the employee comes from the query. It is required: a missing
    // value coerces to NaN, which the schema rejects.
    const { employee_id } = readQuery(c, z.object({ employee_id: z.coerce.number() }));
    const { world } = c.var;
    return ok(c, settlementOf(world, readId(c), getPerson(world, employee_id)));
  })
  .get('/finance/payruns/:id/summary', (c) => ok(c, payrunSummary(c.var.world, readId(c))))
  .get('/finance/payruns/:id/manual_remarks', (c) =>
    ok(c, { manual_remarks: remarksOn(c.var.world, readId(c)) }),
  )
  .get('/finance/payruns/off_cycle/:id/details', (c) =>
    ok(c, { request_details: endOfServiceOf(c.var.world, readId(c)) }),
  );

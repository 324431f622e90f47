import { Hono } from 'hono';
import { z } from 'zod';
import { paging } from '../service/fields.ts';
import { readId, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { paginate } from '../world/paging.ts';
import { getPerson, subordinatesOf } from '../world/people.ts';
import { PAYGROUP, personRecord } from '../world/personRecord.ts';

const query = paging.extend({ search: z.string().default('') });

export const teamRoutes = new Hono<ServiceEnv>().get('/employees/:id/team_members', (c) => {
  const { world } = c.var;
  const { search, ...page } = readQuery(c, query);
  const manager = getPerson(world, readId(c));
  const sought = search.trim().toLowerCase();
  const team = [manager, ...subordinatesOf(world, manager)].filter(({ name, code }) =>
    [name.en, name.ar, code].some((text) => text.toLowerCase().includes(sought)),
  );
  const { items, pagination } = paginate(team, page);
  const team_members = items.map((person) => ({
    ...personRecord(person),
    job_title: { id: person.jobTitle.id, name_i18n: person.jobTitle.name },
    telephone: person.phone,
    country_phone_code: '+966',
    paygroup: PAYGROUP,
  }));
  return ok(c, { team_members, pagination });
});

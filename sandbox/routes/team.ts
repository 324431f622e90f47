/*
 * Lists a manager's team, the manager included, as records that can be searched and paged. The
 * search runs before the paging, so the pages are cut from the matches, and records are built only
 * for the people on the page.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { paging } from '../service/fields.ts';
import { readId, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { eitherForm } from '../world/eitherForm.ts';
import { paginate } from '../world/paging.ts';
import { getPerson, type Person, subordinatesOf } from '../world/people.ts';
import { PAYGROUP, personRecord } from '../world/personRecord.ts';

const query = paging.extend({ search: z.string().default('') });

/** The job title and the photo are in one of two places of the record. */
function memberRecord(person: Person) {
  // These fields are taken out so that named holds none of them; otherwise a record would show the
  // title or photo in both places. eitherForm then puts back one of the two shapes, going by the
  // person's id.
  const {
    job_title: _title,
    job_title_i18n,
    avatar,
    avatar_thumb,
    ...named
  } = personRecord(person);
  return {
    ...named,
    ...eitherForm(
      person.id,
      { job_title_i18n, avatar_thumb },
      { job_title: { name_i18n: job_title_i18n }, avatar },
    ),
  };
}

export const teamRoutes = new Hono<ServiceEnv>().get('/employees/:id/team_members', (c) => {
  const { world } = c.var;
  const { search, ...page } = readQuery(c, query);
  const manager = getPerson(world, readId(c));
  // A blank search trims to an empty text, which any text includes, so the whole team stays.
  const sought = search.trim().toLowerCase();
  // The manager comes first. A match in either name or in the code is enough.
  const team = [manager, ...subordinatesOf(world, manager)].filter(({ name, code }) =>
    [name.en, name.ar, code].some((text) => text.toLowerCase().includes(sought)),
  );
  const { items, pagination } = paginate(team, page);
  const team_members = items.map((person) => ({
    ...memberRecord(person),
    telephone: person.phone,
    country_phone_code: '+966',
    paygroup: PAYGROUP,
  }));
  return ok(c, { team_members, pagination });
});

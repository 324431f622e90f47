/*
 * Answers general questions about the viewer's company: its currency, its groups, who belongs to
 * which entity, and a colleague's nationality. Everything is derived from the company in the
 * context or from the colleagues that the viewer has.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readQuery } from '../service/input.ts';
import { ok, respond } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { CURRENCIES } from '../world/currencies.ts';
import { eitherForm } from '../world/eitherForm.ts';
import { colleaguesOf } from '../world/people.ts';

/** What many of the client's screens ask about the company. */
export const organizationRoutes = new Hono<ServiceEnv>()
  .get('/organizations', (c) => {
    const { code, name } = c.var.company.currency;
    return ok(c, { organization: { currency_type: code, currency_type_i18n: name } });
  })
  .get('/finance/currencies', (c) =>
    ok(c, { currencies: CURRENCIES.map(({ name_i18n: _name, ...currency }) => currency) }),
  )
  .get('/common/groups/employees_by_group', (c) => {
    const { id, groups } = c.var.company;
    const answer = { employees_by_group: groups };
    // The groups are offered both wrapped in data and bare, and eitherForm is given the company's
    // id to go by.
    return respond(c, eitherForm(id, { data: answer }, answer));
  })
  .get('/common/organization_entities/employees_by_organization_entity', (c) => {
    const { world, viewer, company } = c.var;
    // Makes pairs of entity id and members for Object.fromEntries. If 10 and 11 belong to entity 1
    // and 12 to entity 2, the lists are [10, 11] and [12]. An entity without colleagues still gets
    // an entry, with an empty list.
    const members = company.entities.map(({ id }) => {
      const employees_ids = colleaguesOf(world, viewer)
        .filter(({ entityId }) => entityId === id)
        .map((person) => person.id);
      return [id, eitherForm<object, object>(id, employees_ids, { employees_ids })];
    });
    return ok(c, {
      multi_entity_enabled: company.entities.length > 0,
      employees_by_organization_entity: Object.fromEntries(members),
    });
  })
  .get('/attendance/employees/brief', (c) => {
    const { id } = readQuery(c, z.object({ id: z.coerce.number() }));
    // An id that is not among the colleagues gives an empty list and no failure.
    const people = colleaguesOf(c.var.world, c.var.viewer).filter((person) => person.id === id);
    return ok(
      c,
      people.map(({ nationality }) => ({ id, nationality })),
    );
  });

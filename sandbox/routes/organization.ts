import { Hono } from 'hono';
import { z } from 'zod';
import { readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { CURRENCIES } from '../world/currencies.ts';
import { colleaguesOf } from '../world/people.ts';
import { personRecord } from '../world/personRecord.ts';

/** The company as the client's shared helpers see it. */
export const organizationRoutes = new Hono<ServiceEnv>()
  .get('/organizations', (c) => {
    const { id, slug, name, currency } = c.var.company;
    return ok(c, {
      organization: {
        id,
        slug,
        name_i18n: name,
        currency_type: currency.code,
        currency_type_i18n: currency.name,
      },
    });
  })
  .get('/finance/currencies', (c) => ok(c, { currencies: CURRENCIES }))
  .get('/common/groups/employees_by_group', (c) =>
    ok(c, { employees_by_group: c.var.company.groups }),
  )
  .get('/common/organization_entities/employees_by_organization_entity', (c) => {
    const { world, viewer, company } = c.var;
    const members = company.entities.map(({ id }) => [
      id,
      // The client accepts plain lists as well, as the groups send them.
      {
        employees_ids: colleaguesOf(world, viewer)
          .filter(({ entityId }) => entityId === id)
          .map((person) => person.id),
      },
    ]);
    return ok(c, {
      multi_entity_enabled: company.entities.length > 0,
      employees_by_organization_entity: Object.fromEntries(members),
    });
  })
  .get('/attendance/employees/brief', (c) => {
    const { id } = readQuery(c, z.object({ id: z.coerce.number() }));
    const people = colleaguesOf(c.var.world, c.var.viewer).filter((person) => person.id === id);
    return ok(
      c,
      people.map((person) => ({ ...personRecord(person), nationality: person.nationality })),
    );
  });

/*
 * Tells the client what it can filter request lists by. The choices come partly from the viewer's
 * company in the context and partly from the shared directory, and nearly all pass through
 * translated on their way out.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { texts } from '../service/fields.ts';
import { readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { BUSINESS_UNITS, departmentsOf, EMPLOYMENT_TYPES } from '../world/profiles/directory.ts';
import { translated } from '../world/words.ts';

/** The options of the filters of request lists. */
export const filterOptionRoutes = new Hono<ServiceEnv>()
  .get('/public_templates', (c) => {
    // Departments depend on the viewer, while locations and request types come from the company.
    const { world, viewer, company } = c.var;
    return ok(c, {
      request_type: company.customKinds.map(translated),
      location: company.places.map(({ id, address }) => ({
        id,
        address_en: address.en,
        address_ar: address.ar,
        address_i18n: address,
      })),
      area: [],
      business_unit: BUSINESS_UNITS.map(translated),
      employment_type: EMPLOYMENT_TYPES.map(translated),
      department: departmentsOf(world, viewer).map(translated),
    });
  })
  .get('/request_types', (c) =>
    ok(c, {
      request_types: c.var.company.customKinds.map(translated),
      archived_request_types: [],
    }),
  )
  .get('/common/organization_entities/permitted_entities', (c) => {
    // Each permission asked for gets the same full list of entities: asking for "a" and "b" gives
    // an object with the keys a and b, both holding the company's entities.
    const { permissions } = readQuery(c, z.object({ permissions: texts }));
    const entities = c.var.company.entities.map(translated);
    return ok(c, Object.fromEntries(permissions.map((permission) => [permission, entities])));
  });

import { Hono } from 'hono';
import { z } from 'zod';
import { texts } from '../service/fields.ts';
import { readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { placeRecord } from '../world/attendanceRecords.ts';
import { colleaguesOf } from '../world/people.ts';
import { BUSINESS_UNITS, EMPLOYMENT_TYPES, type Entry } from '../world/profiles/directory.ts';

const translated = (entries: readonly Entry[]) =>
  entries.map(({ id, name }) => ({ id, name_i18n: name }));

/** What request lists can be narrowed by. */
export const filterOptionRoutes = new Hono<ServiceEnv>()
  .get('/public_templates', (c) => {
    const { world, viewer, company } = c.var;
    const departments = new Map(
      colleaguesOf(world, viewer).map(({ department }) => [department.en, department]),
    );
    return ok(c, {
      request_type: company.customKinds.map(({ id, name }) => ({ id, name_i18n: name })),
      location: company.places.map(placeRecord),
      area: [],
      business_unit: translated(BUSINESS_UNITS),
      employment_type: translated(EMPLOYMENT_TYPES),
      department: [...departments.values()].map((name, index) => ({
        id: index + 1,
        name_i18n: name,
      })),
    });
  })
  .get('/request_types', (c) =>
    ok(c, {
      request_types: c.var.company.customKinds.map(({ id, name }) => ({ id, name_i18n: name })),
      archived_request_types: [],
    }),
  )
  .get('/common/organization_entities/permitted_entities', (c) => {
    const { permissions } = readQuery(c, z.object({ permissions: texts }));
    const entities = c.var.company.entities.map(({ id, name }) => ({ id, name_i18n: name }));
    return ok(c, Object.fromEntries(permissions.map((permission) => [permission, entities])));
  });

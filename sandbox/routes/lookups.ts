/*
 * Supplies the choices for forms about people, such as nationalities, banks, job titles and
 * grades. Fixed lists come from the directory, while some depend on the viewer or on the company
 * in the context. Three routes have handlers of their own; the rest share one route whose pattern
 * names the lists it serves.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { addressRecord } from '../world/attendanceRecords.ts';
import { IDENTITY_CATEGORIES } from '../world/documents.ts';
import {
  BANK_COUNTRIES,
  BUSINESS_UNITS,
  banksOf,
  CUSTOM_FIELDS,
  departmentsOf,
  EMPLOYMENT_FILE_TYPES,
  EMPLOYMENT_TYPES,
  type Entry,
  GRADES,
  jobTitlesOf,
  NATIONALITIES,
  PHONE_COUNTRIES,
} from '../world/profiles/directory.ts';
import { translated } from '../world/words.ts';

/** The company's own lists have `name` in the reader's language, not `name_i18n`. */
const named = (entries: readonly Entry[]) => entries.map(({ id, name }) => ({ id, name }));

/**
 * The shared route answers only queries that carry template=public. The filter may be left out,
 * and so may the entity inside it.
 */
const isPublic = z.object({
  template: z.literal('public'),
  filter: z.object({ organization_entity_id: z.coerce.number() }).partial().optional(),
});

/** What forms about people choose from. */
export const lookupRoutes = new Hono<ServiceEnv>()
  .get('/nationalities', (c) => ok(c, { nationalities: NATIONALITIES.map(translated) }))
  .get('/constants', (c) =>
    ok(c, {
      bank_country_types: BANK_COUNTRIES.map(translated),
      identification_info_attachment_categories: IDENTITY_CATEGORIES.map(translated),
    }),
  )
  .get('/finance/banks', (c) => {
    // The country arrives as text in the query and has to become a number before banksOf gets it.
    const { country_type } = readQuery(c, z.object({ country_type: z.coerce.number() }));
    return ok(c, { banks: banksOf(country_type).map(translated) });
  })
  .get(
    '/:list{hr/countries|job_titles|grades|departments|business_units|locations|employment_types|custom_fields|employment_file_types}',
    (c) => {
      // The result is dropped: the call is there to stop a query that does not fit the schema.
      readQuery(c, isPublic);
      const { world, viewer, company } = c.var;
      // The values are functions, so that only the list asked for is built. The keys must match
      // the names in the route's pattern letter for letter, which is why one contains a slash. A
      // new list needs an entry in both places.
      const lists: Record<string, () => object> = {
        'hr/countries': () => ({ countries: PHONE_COUNTRIES }),
        job_titles: () => ({ job_titles: named(jobTitlesOf(world, viewer)) }),
        grades: () => ({ grades: named(GRADES) }),
        departments: () => ({ departments: named(departmentsOf(world, viewer)) }),
        business_units: () => ({ business_units: named(BUSINESS_UNITS) }),
        locations: () => ({ locations: company.places.map(addressRecord) }),
        employment_types: () => ({ employment_types: named(EMPLOYMENT_TYPES) }),
        custom_fields: () => ({ custom_fields: CUSTOM_FIELDS }),
        employment_file_types: () => ({ employment_file_types: EMPLOYMENT_FILE_TYPES }),
      };
      return ok(c, lists[c.req.param('list')]?.());
    },
  );

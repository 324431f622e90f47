/*
 * Supplies the lists that request forms offer: letter, asset and loan types, cities, colleagues,
 * leaves to link, and the fields of a company's own kinds. Some answers are constants, while
 * others are worked out for the person in the address or for the viewer. Where the result of
 * `readQuery` is dropped, the schema only checks that the query has the expected shape. Several
 * answers are cut down to the few fields a form needs.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readId, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { ASSET_TYPES, assetsOf } from '../world/assets.ts';
import { today } from '../world/attendance.ts';
import { flightOffer, TRAVEL_DESTINATIONS } from '../world/flights.ts';
import { leavesOf } from '../world/leaves/balances.ts';
import { getLeaveType } from '../world/leaves/leaveTypes.ts';
import { colleaguesOf, getPerson, subordinatesOf } from '../world/people.ts';
import { notFound } from '../world/Refusal.ts';
import { TRIP_CITIES } from '../world/requests/kinds/businessTrip.ts';
import { LETTER_TYPES } from '../world/requests/kinds/letter.ts';
import { LOAN_TYPES } from '../world/requests/kinds/loan.ts';
import { offboardingConstants } from '../world/requests/kinds/offboarding.ts';
import { RESIGNATION_REASONS } from '../world/requests/kinds/resignation.ts';
import { nameOf } from '../world/requests/kinds.ts';
import { STATUS_WORDS } from '../world/requests/statusWords.ts';
import { translated } from '../world/words.ts';

/**
 * The shared base of the queries here. Routes that expect further parameters extend it, and the
 * others use it as it stands.
 */
const isPublic = z.object({ template: z.literal('public') });

/** What the forms of requests choose from. */
export const requestChoiceRoutes = new Hono<ServiceEnv>()
  .get('/letter_types', (c) => {
    // Both parameters have to be present, but neither changes the list that is sent.
    readQuery(c, isPublic.extend({ excluded_letter_types: z.literal('Contract') }));
    return ok(c, { letter_types: LETTER_TYPES });
  })
  .get('/employees/:id/applicable_delegators', (c) => {
    const { world } = c.var;
    const person = getPerson(world, readId(c));
    // Takes the person out of the list, so that nobody is offered as their own delegate.
    const others = colleaguesOf(world, person).filter(({ id }) => id !== person.id);
    return ok(c, { employees: others.map(({ id, name }) => ({ id, full_name_i18n: name })) });
  })
  .get('/employees/:id/asset_clear_requests/new', (c) => {
    const person = getPerson(c.var.world, readId(c));
    return ok(c, { employee_assets: assetsOf(c.var.world, person).map(translated) });
  })
  .get('/asset_types/', (c) => {
    readQuery(c, isPublic);
    return ok(c, { asset_types: ASSET_TYPES.map(translated) });
  })
  .get('/finance/employees/:id/loan_requests/new', (c) =>
    ok(c, { loan_types: LOAN_TYPES.map(translated) }),
  )
  .get('/business_trip_cities', (c) => {
    // The employee must be named in the query, yet the cities are the same for everybody.
    readQuery(c, isPublic.extend({ filters: z.object({ employee_id: z.coerce.number() }) }));
    return ok(c, { cities: TRIP_CITIES.map(({ id, name }) => ({ id, name })) });
  })
  .get('/request_types/:id', (c) => {
    const id = readId(c);
    // Looks only among the kinds of the viewer's company. `notFound()` is called just when `find`
    // gives undefined, so `kind` is set on the next line.
    const kind = c.var.company.customKinds.find((each) => each.id === id) ?? notFound();
    return ok(c, { request_type: { id, active_version: { fields: kind.fields } } });
  })
  .get('/employees/get_all', (c) => {
    // Both parameters are optional, and together they decide who is listed and how much is told
    // about each person.
    const { filter, template } = readQuery(
      c,
      z.object({
        template: z.literal('name_avatar_only').optional(),
        filter: z
          .object({ permission_name: z.literal('manage_applicant_tracking_system') })
          .optional(),
      }),
    );
    const { world, viewer } = c.var;
    // With a filter, only people who have at least one subordinate remain. The permission it names
    // isn't looked up itself. Without a filter, everybody from `colleaguesOf` stays.
    const people = colleaguesOf(world, viewer).filter(
      (person) => !filter || subordinatesOf(world, person).length > 0,
    );
    // A plain query gets the English name and the job title as well. With a template or a filter,
    // each entry has just `id` and `name_i18n`, since spreading `false` adds nothing.
    const isSearchable = !template && !filter;
    return ok(c, {
      employees: people.map(({ id, name, jobTitle }) => ({
        id,
        name_i18n: name,
        ...(isSearchable && { name: name.en, job_title_i18n: jobTitle.name }),
      })),
    });
  })
  .get('/employees/:id/offboarding_requests/constants', (c) => {
    const { world, viewer } = c.var;
    return ok(c, { constants: offboardingConstants(world, viewer, getPerson(world, readId(c))) });
  })
  .get('/benefits_management/flight_tickets/employees/:id/flight_ticket_requests/new', (c) => {
    const { world } = c.var;
    return ok(c, flightOffer(world, getPerson(world, readId(c))));
  })
  .get('/benefits_management/flight_tickets/travel_destinations', (c) => {
    readQuery(c, isPublic);
    return ok(c, { travel_destinations: TRAVEL_DESTINATIONS });
  })
  .get('/benefits_management/flight_tickets/employees/:id/requests/applicable_to_link', (c) => {
    const { world } = c.var;
    // A leave can be linked if it is pending or approved, annual, and still ahead. The comparison
    // is strict: if today is the 10th, a leave from the 11th is offered and one from the 10th is
    // not.
    const leaves = leavesOf(world, getPerson(world, readId(c))).filter(
      ({ status, facts }) =>
        ['pending', 'approved'].includes(status) &&
        getLeaveType(facts.typeId).key === 'annual' &&
        facts.from > today(world),
    );
    // The status goes out twice: the raw value for the client's logic and `status_i18n` in words
    // for display.
    return ok(c, {
      requests: leaves.map((leave) => ({
        sequential_id: leave.sequentialId,
        request_type_i18n: nameOf(world, leave),
        status: leave.status,
        status_i18n: STATUS_WORDS[leave.status],
        from: leave.facts.from,
        to: leave.facts.to,
      })),
    });
  })
  .get('/resignation_reasons/', (c) => {
    // The employee is required in the query but doesn't affect the reasons.
    readQuery(c, z.object({ employee_id: z.coerce.number() }));
    return ok(c, { reasons: RESIGNATION_REASONS });
  });

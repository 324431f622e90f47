/*
 * Lets leaves be previewed, filed, changed and looked back on. To file or change one, readLeave
 * parses the form, toPlan renames its fields, and planLeave turns the plan into the facts of a
 * request. readLeave runs as a callback of fileOnBehalf or amendRequest, and takeTicket comes
 * after them, as it links a flight ticket to the finished leave. The preview goes through the same
 * toPlan, so both start from the same reading of dates and defaults. The other routes answer
 * questions about types, balances, settings and past years.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { attachments, dayText, flag } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { today } from '../world/attendance.ts';
import { eitherForm } from '../world/eitherForm.ts';
import { takeAttachments } from '../world/files.ts';
import { balanceOf, type LeaveRequest, leaveAccountOf, toilOf } from '../world/leaves/balances.ts';
import { planLeave } from '../world/leaves/fileLeave.ts';
import { previewLeave } from '../world/leaves/leavePreview.ts';
import { leaveHistory, leaveSummary } from '../world/leaves/leaveSummary.ts';
import { LEAVE_TYPES } from '../world/leaves/leaveTypes.ts';
import { getPerson, type Person } from '../world/people.ts';
import { amendRequest } from '../world/requests/amendRequest.ts';
import { fileOnBehalf } from '../world/requests/fileOnBehalf.ts';
import { fileRequest } from '../world/requests/fileRequest.ts';
import {
  type FlightTicketFacts,
  flightTicketFields,
  readTicket,
} from '../world/requests/kinds/flightTicket.ts';
import { findRequest } from '../world/requests/requestStore.ts';
import type { ServiceRequest } from '../world/requests/ServiceRequest.ts';
import { visaFields } from '../world/requests/travel.ts';
import type { World } from '../world/World.ts';
import { dateOf, translated, words } from '../world/words.ts';

const half = z.object({ time: z.enum(['first_half', 'second_half']) });
/**
 * The part of the form that the preview and the filing share. Only the type and the first day are
 * required, so a form that is barely filled in can already be previewed.
 */
const plan = z.object({
  leave_type_id: z.coerce.number(),
  from: dayText,
  to: dayText.optional(),
  half_day_leave: half.nullish(),
  toil_balance_deduction_enabled: flag.optional(),
  is_pregnancy_leave: flag.optional(),
});
const leaveRequest = z.object({
  leave_request: plan.extend({
    is_require_vacation_salary: z.boolean(),
    is_re_entry_exit: z.boolean(),
    require_ticket: z.boolean(),
    seha_id: z.string().nullish(),
    reason: z.string().nullish(),
    attachments: attachments.optional(),
    archive_leave_request: z.boolean().optional(),
    exit_reentry_info_attributes: visaFields.nullish(),
    ticket_info_attributes: z
      .object({ family_detail_ids: z.array(z.number()).optional() })
      .nullish(),
    flight_ticket_request: flightTicketFields.nullish(),
  }),
});

/**
 * Without a last day the leave is a single day: from 2024-05-10 alone gives to 2024-05-10 as well.
 * A missing half day becomes null and missing flags become false, so the world's functions never
 * meet undefined in these fields.
 */
const toPlan = ({ leave_type_id, from, to, half_day_leave, ...more }: z.output<typeof plan>) => ({
  typeId: leave_type_id,
  from,
  to: to ?? from,
  half: half_day_leave?.time ?? null,
  usesToilFirst: more.toil_balance_deduction_enabled ?? false,
  isPregnancyLeave: more.is_pregnancy_leave ?? false,
});

/** Reads a leave from the form's fields and checks it against the employee's other leaves. */
function readLeave(c: Context<ServiceEnv>, person: Person, changed?: LeaveRequest) {
  const form = readBody(c, leaveRequest).leave_request;
  // Visa details count only when re-entry is ticked: with the flag off, or with no details, visa
  // is null. An empty sehaId becomes null as well. changed is undefined for a new leave.
  const facts = planLeave(
    c.var.world,
    person,
    {
      ...toPlan(form),
      wantsVacationSalary: form.is_require_vacation_salary,
      // A ticket that comes along is a request of its own.
      wantsTicket: form.require_ticket,
      ticketFamilyIds: form.ticket_info_attributes?.family_detail_ids ?? [],
      visa: (form.is_re_entry_exit && form.exit_reentry_info_attributes) || null,
      sehaId: form.seha_id || null,
      isArchived: form.archive_leave_request ?? false,
    },
    changed,
  );
  // The result is dropped, as the call is made for its checks. It comes before the attachments are
  // taken and before the leave is filed, so a ticket that it refuses stops everything. Left to
  // takeTicket, the failure would come when the leave already exists.
  if (form.flight_ticket_request) readTicket(c.var.world, person, form.flight_ticket_request);
  const files = takeAttachments(c.var.world, form.attachments, changed?.attachments);
  return { facts, reason: form.reason, attachments: files };
}

/** A ticket that comes with a leave is a request of its own. */
function takeTicket(c: Context<ServiceEnv>, person: Person, leave: ServiceRequest) {
  // Parses the body a second time, because what readLeave returns goes to the function that files
  // or amends the leave and does not contain the ticket.
  const { flight_ticket_request: ticket } = readBody(c, leaveRequest).leave_request;
  if (!ticket) return;
  // The link uses the leave's sequentialId, so the leave has to be filed before its ticket.
  fileRequest<FlightTicketFacts>(c.var.world, {
    type: 'FlightTicketRequest',
    person,
    createdBy: c.var.viewer,
    facts: { ...ticket, linked_request_sequential_id: leave.sequentialId },
  });
}

const FILED = words('Your leave request was sent.', 'تم إرسال طلب الإجازة.');
const CHANGED = words('Your leave request was changed.', 'تم تعديل طلب الإجازة.');

/**
 * A type without a gender is offered to everybody.
 */
const typesFor = (person: Person) =>
  LEAVE_TYPES.filter(({ gender }) => !gender || gender === person.gender);

/**
 * The two eitherForm calls mirror each other on the same type id: the first has
 * is_seha_id_required inside the nested record, the second has it beside that record. Keep their
 * ids equal when changing one of them.
 */
const leaveTypeRecords = (world: World, person: Person) =>
  typesFor(person).map((type) => ({
    // The leave form reads the type's key from this nested record.
    leave_type: {
      id: type.id,
      leave_type: type.key,
      name_i18n: type.name,
      category: type.key,
      is_reason_required: type.isReasonRequired,
      is_attachment_required: type.isAttachmentRequired,
      ...eitherForm(type.id, { is_seha_id_required: type.isSehaIdRequired }, {}),
    },
    ...eitherForm(
      type.id,
      {},
      { id: type.id, name_en: type.name.en, is_seha_id_required: type.isSehaIdRequired },
    ),
    leaves_pending: balanceOf(world, person, type).left,
  }));

export const leaveRoutes = new Hono<ServiceEnv>()
  .get('/attendance/employee_leaves/applicable', (c) => {
    const { employee_id } = readQuery(c, z.object({ employee_id: z.coerce.number() }));
    const person = getPerson(c.var.world, employee_id);
    // The balance is sent only while something is available. With nothing available the client
    // gets null, even if some is booked.
    const toil = toilOf(c.var.world, person);
    return ok(c, {
      employee_leaves: leaveTypeRecords(c.var.world, person),
      toil_balance:
        toil.available > 0
          ? { toil_available_balance: toil.available, booked_toil_balance: toil.booked }
          : null,
    });
  })
  .get(
    '/organization_configurations/:name{is_advance_vacation_salary_enabled|enable_half_day_leave}',
    (c) => {
      const { employee_id } = readQuery(c, z.object({ employee_id: z.coerce.number().optional() }));
      const { world, viewer } = c.var;
      // Without an employee_id the question is about the viewer's own account.
      const account = leaveAccountOf(world, employee_id ? getPerson(world, employee_id) : viewer);
      // The route's pattern admits just two names, so anything but enable_half_day_leave is the
      // vacation salary setting.
      const value =
        c.req.param('name') === 'enable_half_day_leave'
          ? account.allowsHalfDays
          : account.offersVacationSalary;
      return ok(c, { organization_configuration: { value } });
    },
  )
  .get('/employees/:id/leave_requests/new', (c) => {
    const form = readQuery(c, z.object({ leave_request: plan })).leave_request;
    return ok(c, previewLeave(c.var.world, getPerson(c.var.world, readId(c)), toPlan(form)));
  })
  .post('/employees/:id/leave_requests', (c) => {
    const person = getPerson(c.var.world, readId(c));
    const request = fileOnBehalf(c.var.world, c.var.viewer, person, 'LeaveRequest', () =>
      readLeave(c, person),
    );
    // Reached only if filing did not throw, so a refused leave leaves no ticket request behind.
    takeTicket(c, person, request);
    return done(c, FILED);
  })
  .put('/employees/:id/leave_requests/:requestId', (c) => {
    const request = findRequest(c.var.world, readId(c, 'requestId')) as LeaveRequest;
    // The employee comes from the stored request and not from the id in the path, so the changed
    // leave is planned for the person it belongs to.
    const person = getPerson(c.var.world, request.personId);
    amendRequest(c.var.viewer, request, () => readLeave(c, person, request));
    takeTicket(c, person, request);
    return done(c, CHANGED);
  })
  .get('/employees/:id/leaves/summary', (c) =>
    ok(c, leaveSummary(c.var.world, getPerson(c.var.world, readId(c)))),
  )
  .get('/employees/:id/leaves/history', (c) => {
    const schema = z.object({
      year: z.string().optional(),
      leave_type_id: z.coerce.number().optional(),
    });
    const { year, leave_type_id } = readQuery(c, schema);
    const person = getPerson(c.var.world, readId(c));
    const leaves = leaveHistory(c.var.world, person, year, leave_type_id);
    // typeId is taken out of each record before it is sent. return_date may be empty and is then
    // passed on as it is, while the other two days are always converted.
    return ok(c, {
      leave_history: leaves.map(({ typeId: _type, ...leave }) => ({
        ...leave,
        from: dateOf(leave.from),
        to: dateOf(leave.to),
        return_date: leave.return_date && dateOf(leave.return_date),
      })),
    });
  })
  .get('/employees/:id/leave_types', (c) =>
    ok(c, typesFor(getPerson(c.var.world, readId(c))).map(translated)),
  )
  .get('/employees/:id/employee_years', (c) => {
    const first = Number(getPerson(c.var.world, readId(c)).joiningDate.slice(0, 4));
    const last = Number(today(c.var.world).slice(0, 4));
    // Newest year first, with both ends included: joining in 2021 and asking in 2024 gives 2024,
    // 2023, 2022, 2021. If the joining year lies after the current one, the length is zero or less
    // and the list is empty.
    const employee_years = Array.from({ length: last - first + 1 }, (_, index) => last - index);
    return ok(c, { employee_years });
  });

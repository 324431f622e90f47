/*
 * Lists requests, shows their details and passes on the decisions about them. A list goes from the
 * query through `findRows` and `paginate` to `rowRecord`. A decision goes to its function in
 * decisions.ts with the viewer as the one who acts, and is answered through `taken` with a short
 * message. Two sorts of id occur: `/requests/approvals/:id/...` takes the id of an approval,
 * whereas under `/employees/:id` the request is named separately in the path, query or body.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { numbers, texts } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { ok, taken } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { paginate } from '../world/paging.ts';
import { getPerson } from '../world/people.ts';
import { Misuse } from '../world/Refusal.ts';
import {
  approve,
  askToCancel,
  bypass,
  cancel,
  reject,
  remind,
  returnForCorrection,
} from '../world/requests/decisions.ts';
import type { LetterFacts } from '../world/requests/kinds/letter.ts';
import { KINDS } from '../world/requests/kinds.ts';
import { letterDocument } from '../world/requests/letterDocument.ts';
import { countWaiting, findRows } from '../world/requests/requestList.ts';
import { detailsRecord, rowRecord } from '../world/requests/requestRecords.ts';
import { findByApproval, findRequest, listRequests } from '../world/requests/requestStore.ts';
import type { ServiceRequest } from '../world/requests/ServiceRequest.ts';
import { words } from '../world/words.ts';
import { SENT } from './messages.ts';

/**
 * Without a sort the newest come first. `prefault` sends its empty object through the schema, so
 * the inner default for `duration` applies as well. A plain `default` would return `{}` as it is,
 * and reading `filter.duration.from` would then fail.
 */
const listQuery = z.object({
  type: z.enum(['employee_requests', 'assigned_requests', 'permitted_requests']),
  page: z.coerce.number().optional(),
  rpp: z.coerce.number().optional(),
  search: z.string().default(''),
  sort: z.object({ created_at: z.enum(['asc', 'desc']) }).default({ created_at: 'desc' }),
  filter: z
    .object({
      request_type: texts,
      request_type_id: numbers,
      status: texts,
      location_id: numbers,
      organization_entity_id: numbers,
      pending_on: z.enum(['self', 'others']).optional(),
      duration: z.object({ from: z.string(), to: z.string() }).partial().default({}),
    })
    .prefault({}),
});
/**
 * Every field is optional here because either id will do. The handler checks that at least one is
 * given.
 */
const detailsQuery = z
  .object({
    request_id: z.coerce.number(),
    sequential_id: z.coerce.number(),
    request_type: z.string(),
  })
  .partial();
const approval = z.object({ archive_leave_request: z.boolean().optional() });
/**
 * Both levels are partial, so a rejection may leave out the comment or the whole `request` object.
 */
const rejection = z.object({ request: z.object({ comments: z.string() }).partial() }).partial();

const DONE = {
  approved: words('The request was approved.', 'تمت الموافقة على الطلب.'),
  rejected: words('The request was rejected.', 'تم رفض الطلب.'),
  returned: words('The request was returned.', 'تمت إعادة الطلب للتصحيح.'),
  reminded: words('A reminder was sent.', 'تم إرسال تذكير.'),
  cancelled: words('The request was cancelled.', 'تم إلغاء الطلب.'),
};

/** An approver may archive a sick leave, which then doesn't touch the balance. */
function archiveIfAsked(c: Context<ServiceEnv>) {
  if (!readBody(c, approval).archive_leave_request) return;
  // The address holds the id of the approval, so the request has to be found through it. The mark
  // is set directly on the facts object that this returns.
  const { request } = findByApproval(c.var.world, readId(c));
  Object.assign(request.facts as object, { isArchived: true });
}

export const requestRoutes = new Hono<ServiceEnv>()
  .get('/requests/approvals', (c) => {
    const { type, page, rpp, search, sort, filter } = readQuery(c, listQuery);
    // Filtering and ordering come before paging. `page` and `rpp` aren't passed here, so
    // `paginate` gets all matching rows and can work out its figures from them.
    const rows = findRows(c.var.world, c.var.viewer, {
      scope: type,
      search,
      types: filter.request_type,
      customTypeIds: filter.request_type_id,
      statuses: filter.status,
      workplaceIds: filter.location_id,
      entityIds: filter.organization_entity_id,
      pendingOn: filter.pending_on,
      from: filter.duration.from,
      to: filter.duration.to,
      order: sort.created_at,
    });
    const { items, pagination } = paginate(rows, { page, rpp });
    // Only the rows of the requested page become records. Each row carries the step it was found
    // by, which `rowRecord` needs beside the request.
    const requests = items.map(({ request, step }) => rowRecord(c.var.world, request, step));
    return ok(c, { requests, pagination });
  })
  .get('/requests/statistics', (c) =>
    ok(c, { actions_count: { counts: countWaiting(c.var.world, c.var.viewer) } }),
  )
  .get('/employees/:id/applicable_request_types', (c) => {
    const { world, company } = c.var;
    const person = getPerson(world, readId(c));
    // A kind without `isOffered` is offered to everybody, because undefined falls back to true. A
    // kind whose check returns false is hidden.
    const offered = KINDS.filter((kind) => kind.isOffered?.(world, person) ?? true);
    // Built-in kinds have no id and are told apart by `type`. A company's own kinds share the type
    // `Request` and are told apart by `id`; they are listed without a check on the person.
    return ok(c, {
      request_types: [
        ...offered.map(({ type, name }) => ({ id: null, type, name_i18n: name })),
        ...company.customKinds.map(({ id, name }) => ({ id, type: 'Request', name_i18n: name })),
      ],
    });
  })
  .get('/employees/:id/requests', (c) => {
    const { world, viewer } = c.var;
    const { request_id, sequential_id } = readQuery(c, detailsQuery);
    // An id of 0 counts as missing too.
    if (!request_id && !sequential_id) throw new Misuse('query.request_id is missing');
    const personId = readId(c);
    // `request_id` decides if both are given, and `sequential_id` is then ignored. Either way the
    // request must belong to the person in the address: number 7 of another employee isn't found.
    const request = listRequests(world).find(
      (candidate) =>
        candidate.personId === personId &&
        (request_id ? candidate.id === request_id : candidate.sequentialId === sequential_id),
    );
    // No match gives an empty object, not an error.
    return ok(c, request ? detailsRecord(world, request, viewer) : {});
  })
  .get('/employees/:id/letter_requests/:request/export.json', (c) => {
    const letter = findRequest(c.var.world, readId(c, 'request')) as ServiceRequest<LetterFacts>;
    return ok(c, letterDocument(c.var.world, letter));
  })
  .post('/requests/approvals/:id/approve', (c) => {
    // Archiving is passed as a callback, so `approve` decides whether and when it happens. Done
    // ahead of the call, it would mark the leave even if the approval were then refused.
    approve(c.var.world, c.var.viewer, readId(c), () => archiveIfAsked(c));
    return taken(c, DONE.approved);
  })
  .put('/requests/approvals/:id/bypass', (c) => {
    // A bypass offers the same choice to archive and answers with the same message as an approval.
    bypass(c.var.world, c.var.viewer, readId(c), () => archiveIfAsked(c));
    return taken(c, DONE.approved);
  })
  .post('/requests/approvals/:id/reject', (c) => {
    // The comment may come in the query or in the body. The body's `request` replaces the one from
    // the query as a whole: with `a` in the query and `b` in the body, `b` is used. If the body
    // has no `request`, the query's one stands.
    const { request } = { ...readQuery(c, rejection), ...readBody(c, rejection) };
    reject(c.var.world, c.var.viewer, readId(c), request?.comments ?? '');
    return taken(c, DONE.rejected);
  })
  .post('/requests/approvals/:id/notify', (c) => {
    remind(c.var.world, c.var.viewer, readId(c));
    return taken(c, DONE.reminded);
  })
  .post('/requests/approvals/:id/cancel', (c) => {
    // `cancel` works on a request rather than an approval, so the request is looked up first.
    cancel(c.var.world, c.var.viewer, findByApproval(c.var.world, readId(c)).request);
    return taken(c, DONE.cancelled);
  })
  .put('/employees/:id/requests/return_for_correction', (c) => {
    const schema = z.object({ request_id: z.coerce.number(), reason: z.string() });
    // The request and the reason travel in the query here, although this is a PUT.
    const { request_id, reason } = readQuery(c, schema);
    returnForCorrection(c.var.world, c.var.viewer, findRequest(c.var.world, request_id), reason);
    return taken(c, DONE.returned);
  })
  .put('/employees/:id/requests/cancel', (c) => {
    const schema = z.object({ request_type: z.string(), request_id: z.coerce.number() });
    // `request_type` has to be in the body, but the id alone finds the request.
    cancel(c.var.world, c.var.viewer, findRequest(c.var.world, readBody(c, schema).request_id));
    return taken(c, DONE.cancelled);
  })
  .post('/employees/:id/cancellation_requests', (c) => {
    const schema = z.object({
      cancellation_request: z.object({
        request_id: z.coerce.number(),
        request_type: z.string(),
        reason: z.string(),
      }),
    });
    // Unlike the direct cancellations above, this one demands a reason, which is handed on to
    // `askToCancel`.
    const { request_id, reason } = readBody(c, schema).cancellation_request;
    askToCancel(c.var.world, c.var.viewer, findRequest(c.var.world, request_id), reason);
    return taken(c, SENT);
  });

/*
 * Turns the `form` definitions in `KINDS` into routes when the module loads: a POST for a new
 * request and a PUT for a changed one. Both hand `readForm` over as a callback, so the body is
 * parsed and the attachments are taken only when `fileOnBehalf` or `amendRequest` calls it. A kind
 * brings its own addresses, fields and reading function.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { attachments } from '../service/fields.ts';
import { readBody, readId } from '../service/input.ts';
import { done } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { takeAttachments } from '../world/files.ts';
import { getPerson, type Person } from '../world/people.ts';
import { Misuse } from '../world/Refusal.ts';
import { amendRequest } from '../world/requests/amendRequest.ts';
import { fileOnBehalf } from '../world/requests/fileOnBehalf.ts';
import { KINDS } from '../world/requests/kinds.ts';
import type { RequestForm } from '../world/requests/RequestKind.ts';
import { findRequest } from '../world/requests/requestStore.ts';
import type { ServiceRequest } from '../world/requests/ServiceRequest.ts';
import { CHANGED, SENT } from './messages.ts';

/**
 * Joined with the fields of each kind, so a kind need not define these two itself.
 */
const common = z.object({ reason: z.string().nullish(), attachments: attachments.optional() });

function readForm(
  c: Context<ServiceEnv>,
  { root, fields, read, customTypeId }: RequestForm,
  person: Person,
  changed?: ServiceRequest,
) {
  // The fields sit under a key that each kind chooses. With a `root` of `loan_request`, say, the
  // body has to look like `{ loan_request: { ... } }`.
  const { [root]: form } = readBody(c, z.object({ [root]: fields.and(common) }));
  if (!form) throw new Misuse(`body.${root} is missing`);
  // `changed` is set only when a request is amended. The kind's `read` and `takeAttachments` then
  // also get the former request and its attachments to work from. `customTypeId` stays undefined
  // for kinds that don't define it.
  return {
    facts: read(c.var.world, person, form, changed),
    customTypeId: customTypeId?.(form),
    reason: form.reason,
    attachments: takeAttachments(c.var.world, form.attachments, changed?.attachments),
  };
}

/** Files and changes requests, for every kind that defines a `form`. */
export const requestFormRoutes = new Hono<ServiceEnv>();

for (const { type, form } of KINDS) {
  if (!form) continue;
  requestFormRoutes
    .post(form.address, (c) => {
      const { world, viewer } = c.var;
      const person = getPerson(world, readId(c));
      fileOnBehalf(world, viewer, person, type, () => readForm(c, form, person));
      return done(c, SENT);
    })
    .put(form.changeAddress ?? `${form.address}/:requestId{[0-9]+}`, (c) => {
      const { world, viewer } = c.var;
      // The id is read under the name `requestId`, so a kind with its own `changeAddress` must use
      // that name for the parameter.
      const request = findRequest(world, readId(c, 'requestId'));
      // The person comes from the stored request, not from the address, so the form is read for
      // the one it was filed for.
      const person = getPerson(world, request.personId);
      amendRequest(viewer, request, () => readForm(c, form, person, request));
      return done(c, CHANGED);
    });
}

/*
 * Leads a person through drawing on earned wages: reading the terms and details, activating the
 * service with a code, then making a request and confirming it with another code. Addresses under
 * OWN name nobody and act for the viewer. Those under REQUESTS carry an employee id, which must
 * prove to be the viewer's before the body is read.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { Misuse } from '../world/Refusal.ts';
import {
  activate,
  confirm,
  initiate,
  permitRecord,
  sendActivationCode,
  TERMS,
  wageRecord,
} from '../world/wageAccess.ts';
import { words } from '../world/words.ts';

const OWN = '/finance/ewa/employees';
const REQUESTS = '/finance/employees/:id/ewa/ewa_requests';

/** People may ask only for their own wages. */
function requireOneself(c: Context<ServiceEnv>, id = readId(c)) {
  if (id !== c.var.viewer.id) throw new Misuse(`${id} is somebody else`);
}

export const wageAccessRoutes = new Hono<ServiceEnv>()
  .get(`${OWN}/terms_and_conditions`, (c) => ok(c, { terms_and_conditions: { data: TERMS } }))
  .get(`${OWN}/iqama_details`, (c) => ok(c, permitRecord(c.var.world, c.var.viewer)))
  .get(`${OWN}/request_details`, (c) =>
    ok(c, { request_detail: wageRecord(c.var.world, c.var.viewer) }),
  )
  .post(`${OWN}/send_otp`, (c) => {
    sendActivationCode(c.var.world, c.var.viewer, readQuery(c, z.object({ uid: z.string() })).uid);
    return done(c);
  })
  .post(`${OWN}/activate`, (c) => {
    // The code may be missing, in which case activate is called with undefined and has to deal
    // with that.
    const { otp } = readQuery(c, z.object({ otp: z.string().optional() }));
    activate(c.var.world, c.var.viewer, otp);
    return done(c);
  })
  .post(`${REQUESTS}/initiate`, (c) => {
    requireOneself(c);
    const schema = z.object({ amount: z.string(), reason: z.string().optional() });
    const { amount, reason } = readBody(c, schema);
    // The returned id is what the client puts into the address of the confirming route below.
    const id = initiate(c.var.world, c.var.viewer, amount, reason);
    const message = words(
      'We have sent you a code by text message.',
      'أرسلنا إليك رمزًا برسالة نصية.',
    );
    return ok(c, { request_id: id }, message);
  })
  .post(`${REQUESTS}/:requestId/send_otp`, (c) => {
    requireOneself(c);
    const schema = z.object({
      attribute: z.object({ employee_id: z.number() }),
      body: z.object({ otp: z.string() }),
    });
    const { attribute, body } = readBody(c, schema);
    // The body names the employee a second time, so that id must pass the same check as the one in
    // the address.
    requireOneself(c, attribute.employee_id);
    // Here send_otp brings a code in and confirms the request, whereas the route of that name
    // under OWN sends one out.
    confirm(c.var.world, c.var.viewer, readId(c, 'requestId'), body.otp);
    return done(c);
  });

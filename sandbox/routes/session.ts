/*
 * Starts and ends sessions. The three sign-in routes differ in the proof they take, which is a
 * password, a sign-on token or the token of an identity provider. Each works within the company
 * that namedCompany yields, passes on the device identifier from the query and replies through
 * answer. Signing out goes by the access-token header.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { readBody, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { namedCompany } from '../service/session.ts';
import { findByLogin } from '../world/people.ts';
import { Refusal, refuse } from '../world/Refusal.ts';
import {
  endSession,
  redeemSignOnToken,
  type SignInAnswer,
  signIn,
  startSession,
} from '../world/sessions.ts';
import { words } from '../world/words.ts';

/**
 * Both the parameter and its one field may be missing, so a client that names no device can still
 * sign in; deviceOf then falls back to an empty string.
 */
const device = z.object({
  employee_device: z.object({ device_identifier: z.string() }).partial().optional(),
});
const credentials = z.object({
  login: z.string(),
  password: z.string(),
  slug: z.string(),
  type: z.string(),
  captcha_token: z.string().optional(),
  otp_code: z.string().optional(),
});
const outsideIdentity = z.object({
  token: z.string(),
  provider: z.string(),
  slug: z.string(),
  type: z.string(),
});

const deviceOf = (c: Context<ServiceEnv>) =>
  readQuery(c, device).employee_device?.device_identifier ?? '';

/**
 * A suspended account is no error here: its data goes out through ok like the others, and the
 * message is added only if suspended_token is set.
 */
const answer = (c: Context<ServiceEnv>, data: SignInAnswer) =>
  ok(
    c,
    data,
    data.suspended_token
      ? words(
          'Your account is suspended. Please contact HR.',
          'حسابك موقوف. يرجى التواصل مع الموارد البشرية.',
        )
      : undefined,
  );

export const sessionRoutes = new Hono<ServiceEnv>()
  .post('/sessions', (c) =>
    answer(c, signIn(c.var.world, namedCompany(c), readBody(c, credentials), deviceOf(c))),
  )
  .post('/sessions/sso_login', (c) => {
    const { access_token } = readBody(c, z.object({ access_token: z.string() }));
    return answer(c, redeemSignOnToken(c.var.world, namedCompany(c), access_token, deviceOf(c)));
  })
  // In tests, the token of the identity provider is the person's e-mail address.
  .post('/sessions/auth/:provider{azure_activedirectory_v2|google_oauth2}', (c) => {
    const { token } = readBody(c, outsideIdentity);
    // The lookup yields a list, of which the first match counts.
    const person = findByLogin(c.var.world, token, namedCompany(c))[0];
    if (!person) {
      // This relies on refuse not returning, because startSession below needs a person.
      refuse(words('This account is not known here.', 'هذا الحساب غير معروف لدينا.'));
    }
    return answer(c, startSession(c.var.world, person, deviceOf(c)));
  })
  .delete('/sessions', (c) => {
    const token = c.req.header('access-token');
    // Without the header there is no session to end, so the reply is a 401 and not a success.
    if (!token)
      throw new Refusal(401, { error: words('Nobody is signed in.', 'لم يتم تسجيل الدخول.') });
    endSession(c.var.world, token);
    return done(c);
  });

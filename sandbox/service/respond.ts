import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { toJson, type Words, words } from '../world/words.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

/** A text goes out as it is, such as the page of a network that wants a sign-in first. */
export function respond(c: Context<ServiceEnv>, body: unknown, status = 200) {
  const text = typeof body === 'string' ? body : toJson(body, c.var.locale ?? 'en');
  return c.body(text, status as ContentfulStatusCode, {
    'content-type': 'application/json; charset=utf-8',
  });
}

const DONE = words('Done', 'تم');

/** The frame of every successful answer. */
export const ok = (c: Context<ServiceEnv>, data: unknown = {}, message: Words = DONE) =>
  respond(c, { success: true, data, message });

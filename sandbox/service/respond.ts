import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { toJson, type Words } from '../world/words.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

/**
 * Sends a string unchanged, so that tests can answer with a web page, such as a network's login
 * page.
 */
export function respond(c: Context<ServiceEnv>, body: unknown, status = 200) {
  const text = typeof body === 'string' ? body : toJson(body, c.var.locale ?? 'en');
  return c.body(text, status as ContentfulStatusCode, {
    'content-type': 'application/json; charset=utf-8',
  });
}

/** Answers with data. A write that returns its record can add a message to show. */
export const ok = (c: Context<ServiceEnv>, data: unknown, message?: Words) =>
  respond(c, { data, message });

/** Answers a write that returns no data; most have a message to show. */
export const done = (c: Context<ServiceEnv>, message?: Words) => respond(c, { message });

/** Answers the few writes that also return `success: true`. */
export const taken = (c: Context<ServiceEnv>, message?: Words) =>
  respond(c, { success: true, message });

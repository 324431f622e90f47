import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { toJson, type Words } from '../world/words.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

/** A text goes out as it is, such as the page of a network that wants a sign-in first. */
export function respond(c: Context<ServiceEnv>, body: unknown, status = 200) {
  const text = typeof body === 'string' ? body : toJson(body, c.var.locale ?? 'en');
  return c.body(text, status as ContentfulStatusCode, {
    'content-type': 'application/json; charset=utf-8',
  });
}

/** What was asked for. A write that hands its record back adds the text to show. */
export const ok = (c: Context<ServiceEnv>, data: unknown, message?: Words) =>
  respond(c, { data, message });

/** The end of a write that hands nothing back; most say what was done. */
export const done = (c: Context<ServiceEnv>, message?: Words) => respond(c, { message });

/** The few writes whose answer also says in so many words that they were taken. */
export const taken = (c: Context<ServiceEnv>, message?: Words) =>
  respond(c, { success: true, message });

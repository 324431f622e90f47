import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { readId } from '../service/input.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { getFile } from '../world/files.ts';

/** Files open without a session, like signed addresses of a real store. */
export const fileRoutes = new Hono<ServiceEnv>().use(cors()).get('/:id/:name', (c) => {
  const { type, data } = getFile(c.var.world, readId(c));
  return c.body(new Uint8Array(data), 200, {
    'content-type': type,
    // Whatever somebody uploaded must not run in the client's own origin.
    'content-security-policy': 'sandbox',
    'x-content-type-options': 'nosniff',
  });
});

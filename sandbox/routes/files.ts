import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { readId } from '../service/input.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { getFile } from '../world/files.ts';

/** Files need no session, like the signed addresses of a real file store. */
export const fileRoutes = new Hono<ServiceEnv>().use(cors()).get('/:id/:name', (c) => {
  const { type, data } = getFile(c.var.world, readId(c));
  return c.body(new Uint8Array(data), 200, {
    'content-type': type,
    // An uploaded page must not run scripts in the client's origin.
    'content-security-policy': 'sandbox',
    'x-content-type-options': 'nosniff',
  });
});

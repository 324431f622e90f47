/*
 * Wraps a region's calls: it records what arrived, then lets a prepared answer delay, replace,
 * drop or add headers to what the service itself would send. The recorded object is also the one
 * handed on as `call`, so a status or problem written later shows up in the world's list. `world`
 * must already be set on the context when this runs.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';
import { pathBelowBase } from '../world/regions.ts';
import type { PreparedAnswer, ReceivedCall, Region, World } from '../world/World.ts';
import { findLoop } from './findLoop.ts';
import { flatQuery } from './query.ts';
import { respond } from './respond.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

/** Records every call and sends the answers that tests have prepared. */
export const receive =
  (region: Region): MiddlewareHandler<ServiceEnv> =>
  async (c, next) => {
    const { world } = c.var;
    const call = await readCall(c, region);
    // Recorded before any answer exists, so a call that is dropped or fails is still listed.
    world.calls.push(call);
    const loop = findLoop(world, call);
    if (loop) call.problem = loop;
    c.set('call', call);
    c.set('region', region);
    c.set('locale', call.headers.locale === 'ar' ? 'ar' : 'en');

    const startedAt = performance.now();
    const prepared = takeAnswer(world, call, c.req.path);
    if (prepared?.delay) await sleep(prepared.delay);
    // A prepared answer without status and body only delays the service's own answer or adds
    // headers.
    const isWhole = prepared?.status !== undefined || prepared?.body !== undefined;
    // With only `delay: 200` the service answers as usual; with `status: 503` it does no work
    // unless `isDone` is set.
    if (prepared?.isDone || !(isWhole || prepared?.drop)) await next();
    if (prepared?.drop) {
      // The recorded status shows that the service had done its work before the connection was
      // dropped.
      if (prepared.isDone) call.status = c.res.status;
      // Returning here skips the headers below, and leaves the status at 0 unless the service had
      // done its work.
      c.res = drop(c);
      return;
    }
    // If the service itself refuses the call, the refusal is sent and not the prepared answer.
    const isRefused = prepared?.isDone && c.res.status >= 400;
    if (isWhole && !isRefused) c.res = respond(c, prepared.body ?? {}, prepared.status ?? 200);

    for (const [name, value] of Object.entries(prepared?.headers ?? {})) c.header(name, value);
    // In seconds and including the prepared delay: 250 ms gives at least "0.2500".
    c.header('x-runtime', ((performance.now() - startedAt) / 1000).toFixed(4));
    call.status = c.res.status;
  };

async function readCall(c: Context<ServiceEnv>, region: Region): Promise<ReceivedCall> {
  const text = c.req.method === 'GET' || c.req.method === 'HEAD' ? '' : await c.req.text();
  return {
    method: c.req.method,
    path: pathBelowBase(c.req.path),
    query: flatQuery(new URL(c.req.url).searchParams),
    headers: c.req.header(),
    body: parseBody(text),
    status: 0,
    region,
  };
}

function parseBody(text: string): unknown {
  // An empty body becomes null, which `readBody` turns into an empty object before checking it.
  if (text === '') return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * The first match in the list wins. With `times: 2` the count goes to 1, then to 0, where the
 * entry is removed and the next call falls through.
 */
function takeAnswer(world: World, call: ReceivedCall, fullPath: string) {
  const index = world.answers.findIndex(
    ({ method, path }) =>
      (method === '*' || method.toUpperCase() === call.method) &&
      (matches(path, call.path) || matches(path, fullPath)),
  );
  const answer: PreparedAnswer | undefined = world.answers[index];
  if (!answer) return undefined;
  answer.times -= 1;
  if (answer.times <= 0) world.answers.splice(index, 1);
  return answer;
}

function matches(pattern: string, path: string): boolean {
  const anchored = /^[/*]/.test(pattern) ? pattern : `/${pattern}`;
  const expression = anchored.replace(/[.+?^${}()|[\]\\]/g, String.raw`\$&`).replaceAll('*', '.*');
  return new RegExp(`^${expression}$`).test(path);
}

function drop(c: Context<ServiceEnv>): Response {
  // Without a Node request behind the call there is no socket to cut, and a network-error response
  // stands in for it.
  c.env?.incoming?.socket.destroy();
  return c.env?.incoming ? RESPONSE_ALREADY_SENT : Response.error();
}

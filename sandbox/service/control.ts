/*
 * Lets tests and people create, change and inspect worlds over HTTP. Each call finds its world by
 * the name in the path, checks the body against a strict schema and then hands over to the world
 * functions or reads the world directly. Bad input is thrown as `Misuse`, which a single error
 * handler turns into a JSON answer.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { listCompanies } from '../world/companies.ts';
import { Misuse } from '../world/Refusal.ts';
import type { World } from '../world/World.ts';
import { changeWorld, createWorld, type Worlds } from './worlds.ts';

/**
 * Shared by creating and changing. Both schemas built from it are strict, so a misspelled key is
 * an error; `scenario` is accepted on creation alone.
 */
const change = {
  now: z.union([z.string(), z.number()]).optional(),
  settings: z
    .record(z.string(), z.union([z.string(), z.number(), z.boolean(), z.null()]))
    .optional(),
  set: z.record(z.string(), z.unknown()).optional(),
};
const worldPlan = z.strictObject({ scenario: z.string().optional(), ...change });
const worldChange = z.strictObject(change);
const preparedAnswer = z.strictObject({
  method: z.string(),
  path: z.string(),
  times: z.number().int().positive().default(1),
  status: z.number().int().min(200).max(599).optional(),
  headers: z.record(z.string(), z.string()).optional(),
  body: z.unknown().optional(),
  delay: z.number().nonnegative().optional(),
  drop: z.boolean().optional(),
  isDone: z.boolean().optional(),
});

/**
 * An empty body counts as `{}`, so a world can be made without sending anything. The parsed result
 * is returned rather than the raw body, because it includes defaults such as `times: 1`.
 */
async function read<Schema extends z.ZodType>(request: Request, schema: Schema) {
  const text = await request.text();
  let body: unknown = {};
  try {
    if (text) body = JSON.parse(text);
  } catch {
    throw new Misuse('The body is no JSON');
  }
  const result = schema.safeParse(body);
  if (!result.success) throw new Misuse(z.prettifyError(result.error));
  return result.data;
}

const describe = (world: World) => ({
  address: world.address,
  companies: listCompanies(world).map(({ slug, region }) => ({ slug, region })),
  people: world.people,
});

/** The calls by which journeys and people steer a world. */
export function controlRoutes(worlds: Worlds) {
  // Names are put in lower case here and on creation, so `Demo` and `demo` are the same world.
  const find = (name: string): World => {
    const world = worlds.get(name.toLowerCase());
    if (!world) throw new Misuse(`No world "${name}"`, 404);
    return world;
  };
  const control = new Hono();

  control.post('/:world', async (c) => {
    // Checked before `createWorld` is called, so a bad plan creates nothing.
    const plan = await read(c.req.raw, worldPlan);
    const { port } = new URL(c.req.url);
    return c.json(describe(createWorld(worlds, c.req.param('world').toLowerCase(), port, plan)));
  });
  control.patch('/:world', async (c) => {
    const world = find(c.req.param('world'));
    changeWorld(world, await read(c.req.raw, worldChange));
    return c.json(describe(world));
  });
  control.get('/:world/calls', (c) => c.json(find(c.req.param('world')).calls));
  control.get('/:world/outbox', (c) => c.json(find(c.req.param('world')).outbox));
  control.post('/:world/answers', async (c) => {
    const world = find(c.req.param('world'));
    world.answers.push(await read(c.req.raw, preparedAnswer));
    return c.json({});
  });

  // Has to stay last, since it matches every path that the calls above left over.
  control.all('*', () => {
    throw new Misuse('No such control call', 404);
  });
  control.onError((error, c) => {
    // Other errors are thrown on to the service that mounts these routes.
    if (!(error instanceof Misuse)) throw error;
    return c.json({ error: error.message }, error.status === 404 ? 404 : 400);
  });
  return control;
}

import type { Context } from 'hono';
import type { z } from 'zod';
import { Misuse } from '../world/Refusal.ts';
import { nestedQuery } from './query.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

function check<Schema extends z.ZodType>(schema: Schema, value: unknown, part: string) {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  const problems = result.error.issues.map(
    ({ path, message }) => `${[part, ...path].join('.')}: ${message}`,
  );
  throw new Misuse(problems.join('; '));
}

/** Reads the call's body. A missing field counts as a fault of the client. */
export const readBody = <Schema extends z.ZodType>(
  c: Context<ServiceEnv>,
  schema: Schema,
): z.output<Schema> => check(schema, c.var.call.body ?? {}, 'body');

/** The call's query with `name[member]` as records and `name[]` as lists. */
export const readQuery = <Schema extends z.ZodType>(
  c: Context<ServiceEnv>,
  schema: Schema,
): z.output<Schema> => check(schema, nestedQuery(new URL(c.req.url).searchParams), 'query');

export function readId(c: Context<ServiceEnv>, name = 'id'): number {
  const id = Number(c.req.param(name));
  if (!Number.isInteger(id)) throw new Misuse(`${name} in the path is no number`);
  return id;
}

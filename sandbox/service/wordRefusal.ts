import type { Context } from 'hono';
import { eitherForm } from '../world/eitherForm.ts';
import type { Refusal } from '../world/Refusal.ts';
import { Words } from '../world/words.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

/** The reason of a refusal is returned either as `error` or as `error.message`. */
export function wordRefusal(c: Context<ServiceEnv>, { body }: Refusal) {
  const { error } = body;
  // Error codes, and refusals before somebody has signed in, are always strings.
  if (!(error instanceof Words) || !c.var.viewer) return body;
  return {
    ...body,
    error: eitherForm<unknown, unknown>(c.var.viewer.id, error, { message: error }),
  };
}

import type { Context } from 'hono';
import { eitherForm } from '../world/eitherForm.ts';
import type { Refusal } from '../world/Refusal.ts';
import { Words } from '../world/words.ts';
import type { ServiceEnv } from './ServiceEnv.ts';

/** The reason of a refusal stands in `error` itself, or in the `message` of a record there. */
export function wordRefusal(c: Context<ServiceEnv>, { body }: Refusal) {
  const { error } = body;
  // Codes and what people meet before they have signed in are plain texts.
  if (!(error instanceof Words) || !c.var.viewer) return body;
  return {
    ...body,
    error: eitherForm<unknown, unknown>(c.var.viewer.id, error, { message: error }),
  };
}

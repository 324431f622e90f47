import { type Words, words } from './words.ts';

/**
 * The service refuses something that people may really try: a wrong password, overlapping leaves.
 */
export class Refusal extends Error {
  readonly status: number;
  readonly body: Record<string, unknown>;

  constructor(status: number, body: Record<string, unknown>) {
    super(`Refused with ${status}`);
    this.status = status;
    this.body = body;
  }
}

/** An ordinary refusal is a 400: the client gives 401, 403 and a bare 422 meanings of their own. */
export function refuse(reason: Words, more: Record<string, unknown> = {}): never {
  throw new Refusal(400, { error: reason, ...more });
}

export function notFound(reason = words('Not found', 'غير موجود')): never {
  throw new Refusal(404, { error: reason });
}

/** The client broke the contract; a journey that causes this fails. */
export class Misuse extends Error {
  readonly status: number;

  constructor(problem: string, status = 400) {
    super(problem);
    this.status = status;
  }
}

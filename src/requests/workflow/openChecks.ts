import { whenPersonLeaves } from '@/core/session/forgetPerson';
import type { Standing } from './useChangeCheck';

type Check = () => Promise<Standing>;

/** Identifies a request by its kind and id. */
const getName = (requestType: string | undefined, requestId: number) =>
  `${requestType} ${requestId}`;

const checks = new Map<string, Check>();
whenPersonLeaves(() => checks.clear());

/**
 * Makes the check of an open request or a row available to the screen on which the reason for a
 * decision is written, which opens above it. Returns a function that withdraws it.
 */
export function offerCheck(requestType: string | undefined, requestId: number, check: Check) {
  const name = getName(requestType, requestId);
  checks.set(name, check);
  return () => {
    if (checks.get(name) === check) checks.delete(name);
  };
}

export const findOpenCheck = (requestType: string | undefined, requestId: number) =>
  checks.get(getName(requestType, requestId));

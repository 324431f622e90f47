import { withOuterSehaFallback } from './parseSehaShowRequest';
import type { SehaFacts } from './SehaFacts';

type StoredDetails = SehaFacts & {
  is_cancellation_request?: boolean | null;
  /** The leave that would be cancelled. */
  request?: SehaFacts | null;
};

/**
 * The leave to check on the first generation's details, out of the record that the store holds.
 * One left over from another request is none.
 */
export function buildSehaVerificationRequestForLegacyLeaveDetails(
  stored: StoredDetails | null | undefined,
  shownId: unknown,
): SehaFacts | undefined {
  if (!stored || (stored.id ?? null) === null || stored.id !== shownId) return undefined;
  if (!stored.is_cancellation_request) return stored;
  return stored.request ? withOuterSehaFallback(stored.request, stored) : undefined;
}

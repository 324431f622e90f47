import { clearDraft, useDraft } from '@/core/session/useDraft';
import type { ReasonFlow } from '@/requests/details/actions/ReasonFlow';

type RequestId = number | string | undefined;

const FLOWS: ReasonFlow[] = ['rejection', 'correction', 'cancellation'];

const getName = (flow: ReasonFlow, requestId: RequestId) => `reason, ${flow} of ${requestId}`;

/**
 * Keeps the typed reason for a decision on a request over a failed attempt and a new sign-in. Each
 * request has a draft of its own.
 */
export const useReasonDraft = <Reason>(flow: ReasonFlow, requestId: RequestId, start: Reason) =>
  useDraft(getName(flow, requestId), start);

/** To be called once a request has been decided: no draft about it is needed any more. */
export function clearReasons(requestId: RequestId): void {
  for (const flow of FLOWS) clearDraft(getName(flow, requestId));
}

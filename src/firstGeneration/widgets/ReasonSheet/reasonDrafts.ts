import { clearDraft, useDraft } from '@/core/session/useDraft';
import type { ReasonFlow } from '@/requests/details/actions/ReasonFlow';

type RequestId = number | string | undefined;

const FLOWS: ReasonFlow[] = ['rejection', 'correction', 'cancellation'];

const getName = (flow: ReasonFlow, requestId: RequestId) => `reason, ${flow} of ${requestId}`;

/**
 * Why somebody decides so. It is still there after a failure or another sign-in; nobody else's request
 * gets that reason.
 */
export const useReasonDraft = <Reason>(flow: ReasonFlow, requestId: RequestId, start: Reason) =>
  useDraft(getName(flow, requestId), start);

/** Once it is decided, whatever was typed about it has had its day. */
export function clearReasons(requestId: RequestId): void {
  for (const flow of FLOWS) clearDraft(getName(flow, requestId));
}

/*
 * Decides whether a request can be cancelled, from the rights in its details and the rules that
 * `listKinds` supplies for its kind.
 */
import { listKinds } from '../listKinds';
import type { RequestDetails } from '../RequestDetails';

export const REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST: ReadonlySet<string> = new Set(
  listKinds((kind, { isFinalOnceApproved }) => isFinalOnceApproved && [kind]),
);

export const PENDING_CANCELLABLE_REQUEST_TYPES: ReadonlySet<string> = new Set(
  listKinds((kind, { isCancellableWhilePending }) => isCancellableWhilePending && [kind]),
);

export const getIsPending = ({ status }: RequestDetails): boolean =>
  status?.toLowerCase() === 'pending';

export function getCanCancelRequest(details: RequestDetails): boolean {
  const { can_update, can_cancel, is_cancellation_request, request_type = '' } = details;
  // The right to update is enough, whatever the status or kind.
  if (can_update) return true;
  if (!can_cancel) return false;
  // An approved request with `can_cancel` passes unless it is itself a cancellation or its kind is
  // final once approved.
  return (
    getIsPending(details) ||
    (!is_cancellation_request && !REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST.has(request_type))
  );
}

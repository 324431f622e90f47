import type { RequestDetails } from '../RequestDetails';

/** Only while they wait: once approved, no request can cancel these. */
export const REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST: ReadonlySet<string> = new Set([
  'DelegationRequest',
]);

export function getCanCancelRequest(details: RequestDetails): boolean {
  const { can_update, can_cancel, is_cancellation_request, request_type = '' } = details;
  if (can_update) return true;
  if (!can_cancel) return false;
  if (details.status?.toLowerCase() === 'pending') return true;
  return !is_cancellation_request && !REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST.has(request_type);
}

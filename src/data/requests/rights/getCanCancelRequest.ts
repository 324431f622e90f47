import type { RequestDetails } from '../RequestDetails';

/** Only while they wait: once approved, no request can cancel these. */
export const REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST: ReadonlySet<string> = new Set([
  'DelegationRequest',
]);

/** The same, and the service doesn't say whether they can be cancelled: they can, while they wait. */
export const PENDING_CANCELLABLE_REQUEST_TYPES: ReadonlySet<string> = new Set([
  'DelegationRequest',
  'LetterRequest',
  'InfoChangeRequest',
  'DocumentRequest',
  'Request',
  'EwaRequest',
]);

export const getIsPending = ({ status }: RequestDetails): boolean =>
  status?.toLowerCase() === 'pending';

export function getCanCancelRequest(details: RequestDetails): boolean {
  const { can_update, can_cancel, is_cancellation_request, request_type = '' } = details;
  if (can_update) return true;
  if (!can_cancel) return false;
  return (
    getIsPending(details) ||
    (!is_cancellation_request && !REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST.has(request_type))
  );
}

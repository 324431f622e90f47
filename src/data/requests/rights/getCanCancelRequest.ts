import type { RequestDetails } from '../RequestDetails';

/** The service doesn't say whether these can be cancelled: they can, as long as they wait. */
const CANCELLABLE_WHILE_PENDING: readonly string[] = [
  'LetterRequest',
  'InfoChangeRequest',
  'DocumentRequest',
  'Request',
  'EwaRequest',
];

/** Only while they wait: once approved, no request can cancel these. */
export const REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST: ReadonlySet<string> = new Set([
  'DelegationRequest',
  ...CANCELLABLE_WHILE_PENDING,
]);

export function getCanCancelRequest(details: RequestDetails): boolean {
  const { can_update, can_cancel, is_cancellation_request, request_type = '' } = details;
  if (can_update) return true;
  const isPending = details.status?.toLowerCase() === 'pending';
  const isFree = CANCELLABLE_WHILE_PENDING.includes(request_type) && !details.can_take_action;
  if (isPending && isFree) return true;
  if (!can_cancel) return false;
  return (
    isPending ||
    (!is_cancellation_request && !REQUEST_TYPES_WITHOUT_CANCELLATION_REQUEST.has(request_type))
  );
}

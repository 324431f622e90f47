import { listKinds } from '../listKinds';
import { REQUEST_DETAILS_REWORKED_TYPES } from '../navigateToRequestDetailsScreen';
import type { RequestDetails } from '../RequestDetails';
import {
  getCanCancelRequest,
  getIsPending,
  PENDING_CANCELLABLE_REQUEST_TYPES,
} from './getCanCancelRequest';

const NEVER_CHANGED: readonly string[] = listKinds(
  (kind, { isNeverChanged }) => isNeverChanged && [kind],
);

/** What the viewer can do with a request besides deciding on it. */
export function getRequestUses(details: RequestDetails) {
  const { request_type = '', can_update, can_cancel, can_take_action } = details;
  // Early wages are paid at once or not at all, so there is nothing to edit or correct, and they
  // concern nobody else.
  const isOrdinary = request_type !== 'EwaRequest';
  const isFree =
    PENDING_CANCELLABLE_REQUEST_TYPES.has(request_type) &&
    !REQUEST_DETAILS_REWORKED_TYPES.has(request_type);
  // "Edit" would file a second request, so nobody is asked for a correction either.
  const isChangeable = isOrdinary && !NEVER_CHANGED.includes(request_type);
  return {
    canEdit: isChangeable && Boolean(can_update),
    canShare: isOrdinary,
    canReturnForCorrection: isChangeable && Boolean(details.can_return_for_correction),
    /** The viewer was asked for a correction, but has to file another request instead. */
    mustFileAnew: isOrdinary && !isChangeable && Boolean(can_update),
    canCancel:
      isFree && !can_update
        ? getIsPending(details) && (!can_take_action || (isOrdinary && Boolean(can_cancel)))
        : getCanCancelRequest(details),
  };
}

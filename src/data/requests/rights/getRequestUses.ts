import type { RequestDetails } from '../RequestDetails';

/** What can be done with a request beside deciding on it. */
export function getRequestUses({
  request_type,
  can_update,
  can_return_for_correction,
}: RequestDetails) {
  // Wages that are paid early are paid at once or not at all, and concern nobody else.
  const isOrdinary = request_type !== 'EwaRequest';
  return {
    canEdit: isOrdinary && Boolean(can_update),
    canShare: isOrdinary,
    canReturnForCorrection: isOrdinary && Boolean(can_return_for_correction),
  };
}

import type { RequestDetails } from '../RequestDetails';

export type LeaveResumptionAction = 'extend' | 'resume';

/** How an approved leave can still be changed: to end later, or with an earlier return to work. */
export function getLeaveResumptionActions(details: RequestDetails): LeaveResumptionAction[] {
  const { leave_resumption_keys: keys, request_type, is_cancellation_request, status } = details;
  const isRunning =
    request_type === 'LeaveRequest' &&
    !is_cancellation_request &&
    status?.toLowerCase() === 'approved';
  if (!keys || !isRunning) return [];
  return [
    ...(keys.extend ? ['extend' as const] : []),
    // The service goes on offering an early return until the one that was filed is approved.
    ...(keys.early_return && !details.is_resumption_applied ? ['resume' as const] : []),
  ];
}

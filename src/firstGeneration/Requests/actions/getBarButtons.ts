/*
 * Turns the rights in a request's details into ordered lists of names for the bar and its menu,
 * without drawing or sending anything. `getBarButtons` tries updating, then deciding, then changes
 * to a leave, and the first that applies settles the bar. Both lists drop what isn't offered
 * through `pick`.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { PENDING_CANCELLABLE_REQUEST_TYPES } from '@/data/requests/rights/getCanCancelRequest';
import { getLeaveResumptionActions } from '@/data/requests/rights/getLeaveResumptionActions';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';

export type BarButton =
  'edit' | 'approve' | 'reject' | 'extend' | 'resume' | 'cancel' | 'share' | 'more';

export type MenuRow = 'return' | 'approveOnBehalf' | 'share' | 'cancel';

/**
 * Keeps the names whose condition is truthy, in the order of the rules. Conditions may be
 * undefined, as rights missing from the details are, and then count as not offered.
 */
const pick = <Name extends string>(rules: readonly (readonly [Name, unknown])[]): Name[] =>
  rules.flatMap(([name, isOffered]) => (isOffered ? [name] : []));

/**
 * Used only for a viewer who can neither update nor decide and has no leave changes to make.
 */
function getCanCancel(details: RequestDetails): boolean {
  const { request_type = '', can_cancel, is_cancellation_request } = details;
  const isPending = details.status?.toLowerCase() === 'pending';
  // For these types, the service doesn't send whether they can be cancelled. They can while they
  // are pending.
  if (PENDING_CANCELLABLE_REQUEST_TYPES.has(request_type)) return isPending;
  // An approved leave with `can_cancel` passes, but an approved cancellation request doesn't: it
  // isn't pending and is itself a cancellation.
  return Boolean(can_cancel) && (isPending || !is_cancellation_request);
}

/**
 * The buttons below a request. If the viewer may still change the request, that comes before
 * deciding on it.
 */
export function getBarButtons(details: RequestDetails): BarButton[] {
  const { can_update, can_take_action, can_cancel } = details;
  const { canShare, canEdit, canReturnForCorrection } = getRequestUses(details);
  // Returns before `can_take_action` is read, so a viewer with both rights gets no approve button
  // here.
  if (can_update) {
    return pick([
      ['edit', canEdit],
      ['cancel', true],
      ['share', canShare],
    ]);
  }
  // "more" needs sharing plus at least one other row. If sharing were all the menu had, or weren't
  // possible, only approve and reject remain.
  if (can_take_action) {
    return [
      'approve',
      'reject',
      ...pick([['more', canShare && (can_cancel || canReturnForCorrection)]]),
    ];
  }
  const changes = getLeaveResumptionActions(details);
  // With "extend" as the only change and `can_cancel` set, this gives share, extend and more;
  // cancelling then sits in the menu.
  return changes.length > 0
    ? ['share', ...changes, ...pick([['more', can_cancel]])]
    : pick([
        ['share', canShare],
        ['cancel', getCanCancel(details)],
      ]);
}

export function getMenuRows(details: RequestDetails): MenuRow[] {
  const { canShare, canReturnForCorrection } = getRequestUses(details);
  // Approval on behalf of others needs a viewer who may do more than look and at least one step
  // with `can_bypass`. Missing `approvals` count as none.
  return pick([
    ['return', canReturnForCorrection],
    ['approveOnBehalf', !details.view_only && details.approvals?.some((step) => step.can_bypass)],
    ['share', canShare],
    ['cancel', details.can_cancel],
  ]);
}

/*
 * Checks what a viewer may do with a request: cancel or edit it, return it, extend or end a leave,
 * and change the pay of overtime. The functions get partial details with just the fields that
 * matter, so how they treat an absent flag is tested too.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '../RequestDetails';
import { getCanCancelRequest } from './getCanCancelRequest';
import { getLeaveResumptionActions } from './getLeaveResumptionActions';
import { getRequestUses } from './getRequestUses';
import { getOvertimeEditPermissions } from './overtimeEditPermissions';

test.each<[string, RequestDetails, boolean]>([
  ['an approved leave', { request_type: 'LeaveRequest', status: 'approved' }, true],
  ['an approved delegation', { request_type: 'DelegationRequest', status: 'approved' }, false],
  ['a waiting delegation', { request_type: 'DelegationRequest', status: 'Pending' }, true],
  ['a waiting cancellation', { is_cancellation_request: true, status: 'pending' }, true],
  ['an approved cancellation', { is_cancellation_request: true, status: 'approved' }, false],
])('%s can be cancelled: %s', (_, request, isAllowed) => {
  // `can_cancel` is needed but isn't enough: an approved delegation stays as it is even with the
  // flag.
  expect(getCanCancelRequest({ ...request, can_cancel: true })).toBe(isAllowed);
  expect(getCanCancelRequest({ ...request, can_cancel: false })).toBe(false);
  // `can_cancel` is absent here, so `can_update` alone opens the cancellation, even for the two
  // rows that are refused above.
  expect(getCanCancelRequest({ ...request, can_update: true })).toBe(true);
});

// The approved letter fails although `can_cancel` is true, because it no longer waits. The early
// wage still waits, but its viewer has to decide on it, and the exception that `can_cancel` gives
// such a viewer is limited to ordinary requests.
test.each<[string, RequestDetails, boolean]>([
  ['a waiting letter', { request_type: 'LetterRequest', status: 'pending' }, true],
  [
    'one to be decided',
    { request_type: 'Request', status: 'pending', can_take_action: true },
    false,
  ],
  [
    'an approved letter',
    { request_type: 'LetterRequest', status: 'approved', can_cancel: true },
    false,
  ],
  [
    'an early wage to be decided',
    { request_type: 'EwaRequest', status: 'pending', can_take_action: true, can_cancel: true },
    false,
  ],
])('%s can be cancelled, whatever the service says: %s', (_, request, isAllowed) => {
  expect(getRequestUses(request).canCancel).toBe(isAllowed);
});

// The columns are `canEdit`, `canReturnForCorrection` and `mustFileAnew`. Both flags of the
// service are true in each row, so the differences come from the request type alone.
test.each([
  ['LeaveRequest', [true, true, false]],
  ['FlightTicketRequest', [false, false, true]],
  ['EwaRequest', [false, false, false]],
])('a returned %s is corrected in its form, or filed anew', (request_type, expected) => {
  const uses = getRequestUses({ request_type, can_update: true, can_return_for_correction: true });
  expect([uses.canEdit, uses.canReturnForCorrection, uses.mustFileAnew]).toEqual(expected);
});

test('only an approved leave can be extended or ended early', () => {
  // The capital in "Approved" also checks that the status is compared without regard to case.
  const leave: RequestDetails = {
    request_type: 'LeaveRequest',
    status: 'Approved',
    leave_resumption_keys: { early_return: true, extend: true },
  };
  expect(getLeaveResumptionActions(leave)).toEqual(['extend', 'resume']);
  // A filed return removes only "resume"; the leave can still be extended.
  expect(getLeaveResumptionActions({ ...leave, is_resumption_applied: true })).toEqual(['extend']);
  // Each entry overrides one field while both keys stay true, so the empty result comes from the
  // status or the type, not from missing keys.
  const others = [{ status: 'pending' }, { request_type: 'LeaveCancellationRequest' }];
  for (const other of others) expect(getLeaveResumptionActions({ ...leave, ...other })).toEqual([]);
});

test('the pay of overtime can only be edited when `view_only` is false', () => {
  const request: RequestDetails = { status: 'pending', can_take_action: true };
  const viewer = { updateOvertimeRate: true, sendAttendanceRequests: false, isSuperAdmin: true };
  // The first request leaves `view_only` out and the second sets it to false. `Object.values`
  // follows the order in which the function writes its keys: rate, compensation, preview. The
  // preview is true in the second case through `isSuperAdmin`, as `sendAttendanceRequests` is
  // false.
  const rights = [request, { ...request, view_only: false }].map((details) =>
    Object.values(getOvertimeEditPermissions(details, viewer)),
  );
  expect(rights).toEqual([
    [false, false, false],
    [true, true, true],
  ]);
});

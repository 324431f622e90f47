/*
 * Checks which buttons and menu rows result from the rights in a request's details. The cases run
 * through the real rights helpers, not mocks, so a change to those can fail here too. Order
 * matters in each expectation, since the lists are drawn as they come.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getBarButtons, getMenuRows } from './getBarButtons';

const LEAVE = { request_type: 'LeaveRequest', status: 'pending' };
/**
 * The resumption key is what leads to "extend"; the approved status alone doesn't say which of the
 * two changes is offered.
 */
const APPROVED = { ...LEAVE, status: 'approved', leave_resumption_keys: { extend: true } };
/**
 * The cases below expect no "share" for this type. As "more" needs sharing, `can_cancel` and
 * `can_return_for_correction` add nothing to approve and reject.
 */
const WAGE = { request_type: 'EwaRequest', status: 'pending' };

// Each row holds the end of the test's name, the details and the expected buttons. In the first
// row both rights are set and edit comes out without approve, which pins that `can_update` is
// looked at first.
test.each<[string, RequestDetails, string[]]>([
  [
    'changes it before deciding on it',
    { ...LEAVE, can_update: true, can_take_action: true },
    ['edit', 'cancel', 'share'],
  ],
  ['decides', { ...LEAVE, can_take_action: true }, ['approve', 'reject']],
  [
    'decides, or sends it back',
    { ...LEAVE, can_take_action: true, can_return_for_correction: true },
    ['approve', 'reject', 'more'],
  ],
  ['extends an approved leave', { ...APPROVED, can_cancel: true }, ['share', 'extend', 'more']],
  [
    'changes nothing about a cancellation that was approved',
    { ...APPROVED, is_cancellation_request: true, can_cancel: true },
    ['share'],
  ],
  ['cancels what may be cancelled', { ...LEAVE, can_cancel: true }, ['share', 'cancel']],
  [
    'cancels a letter while it waits, whatever the service says',
    { request_type: 'LetterRequest', status: 'pending' },
    ['share', 'cancel'],
  ],
  [
    'cannot cancel a letter that was approved',
    { request_type: 'LetterRequest', status: 'approved', can_cancel: true },
    ['share'],
  ],
  [
    'cancels a flight ticket, whose form only files new ones',
    { request_type: 'FlightTicketRequest', status: 'pending_for_correction', can_update: true },
    ['cancel', 'share'],
  ],
  ['only cancels an earned wage', { ...WAGE, can_update: true }, ['cancel']],
  [
    'only decides on an earned wage',
    { ...WAGE, can_take_action: true, can_cancel: true, can_return_for_correction: true },
    ['approve', 'reject'],
  ],
])('the viewer %s', (_, details, buttons) => {
  expect(getBarButtons(details)).toEqual(buttons);
});

test('the menu offers approval on behalf of others only if a step allows it', () => {
  // One step that allows it is enough, even if it isn't the first.
  const approvals = [{ can_bypass: false }, { can_bypass: true }];
  const request = { ...LEAVE, can_return_for_correction: true, can_cancel: true, approvals };
  expect(getMenuRows(request)).toEqual(['return', 'approveOnBehalf', 'share', 'cancel']);
  for (const lack of [
    { view_only: true },
    { approvals: approvals.slice(0, 1) },
    { approvals: [] },
  ]) {
    // Each `lack` removes the offer in another way: a viewer who may only look, only the step that
    // forbids it, and no steps at all. The other three rows must stay.
    expect(getMenuRows({ ...request, ...lack })).toEqual(['return', 'share', 'cancel']);
  }
});

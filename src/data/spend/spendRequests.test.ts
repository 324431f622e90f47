/*
 * Checks which associated id is read from a request and which route parameters open its expense
 * report.
 */
import { expect, test } from 'vitest';
import { getRequestAssociationId } from './requestAssociation';
import { getExpenseReportNavigationParams } from './spendRequests';

/**
 * Null values are enough, because a row is recognised by having these two keys.
 */
const row = { assignee: null, received_at: null };

// A row takes the id only from its request, so the second case gives undefined although the row
// itself holds 1. Other records fall back to their own id.
test.each([
  ['of a row', { ...row, association_id: 1, request: { association_id: 2 } }, 2],
  ['of a row without a request', { ...row, association_id: 1 }, undefined],
  ['of the request in the record', { association_id: 1, request: { association_id: 2 } }, 2],
  ['of the record, when its request has none', { association_id: 1, request: {} }, 1],
  ['that is a string', { association_id: '1' }, undefined],
])('the associated id %s', (_, value, id) => {
  expect(getRequestAssociationId(value)).toBe(id);
});

// The current user is 7. An id of 0 counts while null doesn't, and an unknown requester is treated
// as somebody else.
test.each([
  ['ExpenseReportRequest', 0, 7, { report_id: '0', scope: 'myself' }],
  ['ExpenseReportRequest', 5, undefined, { report_id: '5', scope: 'myself_subordinates' }],
  ['ExpenseReportRequest', null, 7, undefined],
  ['LeaveRequest', 5, 7, undefined],
])('%s about %s of employee %s opens %j', (requestType, associationId, requester, params) => {
  const ids = { requesterEmployeeId: requester, currentUserId: 7 };
  expect(getExpenseReportNavigationParams({ requestType, associationId, ...ids })).toEqual(params);
});

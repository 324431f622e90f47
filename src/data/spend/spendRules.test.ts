/*
 * Checks when a report waits for an employee's decision and which claims a new report can take.
 */
import { expect, test } from 'vitest';
import type { ExpenseReportRecord } from './SpendRecords';
import { canJoinNewReport, isReportWaitingFor } from './spendRules';

const inReview: Pick<ExpenseReportRecord, 'status' | 'next_approver_ids' | 'current_approval'> = {
  status: 'in_review',
  next_approver_ids: [5],
  current_approval: { id: 31 },
};

// Step 31 is due, so step 30 gives false although employee 5 is still a next approver. An
// undefined step falls back to the one that is due and therefore matches.
test.each([
  ['somebody who comes next', inReview, 5, undefined, true],
  ['somebody else', inReview, 6, undefined, false],
  ['the step that is due', inReview, 5, 31, true],
  ['a step that was decided, though the next is due to the same person', inReview, 5, 30, false],
  ['nobody once it is approved', { ...inReview, status: 'approved' as const }, 5, undefined, false],
])('whether a report waits for %s', (_, report, employeeId, stepId, isWaiting) => {
  expect(isReportWaitingFor(report, employeeId, stepId)).toBe(isWaiting);
});

// Owner and requester both have to be 5. A missing requester counts as the owner, so the first
// claim passes.
test.each([
  [{ employee_id: 5 }, true],
  [{ employee_id: 5, requester_employee_id: 5 }, true],
  [{ employee_id: 5, requester_employee_id: 6 }, false],
  [{ employee_id: 6, requester_employee_id: 5 }, false],
])('a new report of employee 5 can take the claim %j: %j', (claim, expected) => {
  expect(canJoinNewReport(claim, 5)).toBe(expected);
});

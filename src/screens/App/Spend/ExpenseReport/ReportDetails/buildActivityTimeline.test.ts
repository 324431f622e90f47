/*
 * Pins down how approvals and comments are merged into one timeline: what is left out, how entries
 * are sorted, and which comment is attached to which decision.
 */
import { expect, test } from 'vitest';
import type { ReportApproval, ReportComment } from '@/data/spend/SpendRecords';
import { buildActivityTimeline } from './buildActivityTimeline';

const comment = (id: number, employee_id: number, created_at: string): ReportComment => ({
  id,
  employee_id,
  created_at,
  content: `comment ${id}`,
});

test('pending steps come first, in their order; a reviewer’s comment of the same day joins the decision', () => {
  // The ids are given once as text and once as a number, since they have to match either way. The
  // expired step must vanish, and the pending ones are listed against their step order.
  const approvals: ReportApproval[] = [
    { id: 1, status: 'approved', approver_employee_id: '7', approved_at: '2026-03-05T10:00:00' },
    { id: 2, status: 'expired', approver_employee_id: 7, rejected_at: '2026-03-05T10:00:00' },
    { id: 4, status: 'pending', step_count: 3 },
    { id: 3, status: 'pending', step_count: 2 },
  ];
  // Comments 11 and 12 both fit approval 1, which takes the first in the list; 12 remains
  // separate. Comment 10 is a day late, and 13 is by someone else.
  const comments = [
    comment(10, 7, '2026-03-06T09:00:00'),
    comment(11, 7, '2026-03-05T18:00:00'),
    comment(12, 7, '2026-03-05T19:00:00'),
    comment(13, 8, '2026-03-05T08:00:00'),
  ];
  const timeline = buildActivityTimeline(approvals, comments);
  expect(timeline.map((item) => [item.status, item.id, item.comment].join())).toEqual([
    'pending,3,',
    'pending,4,',
    'comment,10,comment 10',
    'comment,12,comment 12',
    'approved,1,comment 11',
    'comment,13,comment 13',
  ]);
});

test('with several decisions of one reviewer on a day, each gets the comment nearest to it', () => {
  const approver_employee_id = 7;
  const approvals: ReportApproval[] = [
    { id: 1, status: 'approved', approver_employee_id, approved_at: '2026-03-05T10:00:00' },
    { id: 2, status: 'rejected', approver_employee_id, rejected_at: '2026-03-05T11:00:00' },
    { id: 3, status: 'rejected', approver_employee_id, rejected_at: '2026-03-05T12:00:00' },
  ];
  // Comment 10 is 0 hours from decision 3, and comment 11 is 0 hours from decision 2. Decision 1
  // comes first in the list but must not grab either.
  const comments = [comment(10, 7, '2026-03-05T12:00:00'), comment(11, 7, '2026-03-05T11:00:00')];
  const timeline = buildActivityTimeline(approvals, comments);
  expect(timeline.map((item) => [item.id, item.comment])).toEqual([
    [3, 'comment 10'],
    [2, 'comment 11'],
    [1, null],
  ]);
});

/*
 * Checks the order of the rows in a request's history by their keys: newest first, with steps,
 * comments, automatic decisions and date lines mixed. Each case of the table gives the details of
 * a request and the keys expected from top to bottom. A last test looks at the label of today's
 * date line and at the place of the corrections.
 */
import { expect, test } from 'vitest';
import type { ApprovalStep, RequestComment, RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import { getRequestActivityItems } from './getRequestActivityItems';

/**
 * Steps have no id here; the number in a `WorkflowStep` key is the index in `approvals`. The key
 * with -1 is the row for the filing of the request.
 */
const step = (action_at?: string, received_at?: string): ApprovalStep => ({
  action_at,
  received_at,
});
const comment = (id: number, created_at?: string): RequestComment => ({ id, created_at });
/**
 * Supplies the filing row. Cases without it expect no `WorkflowStep:-1`.
 */
const FILED = { created_by: { id: 1 }, created_at: '2025-03-01T08:00' };
/**
 * Marks a decision that the workflow made itself. Each case adds its own `approved_at`, as the
 * time decides where the row goes.
 */
const AUTOMATIC = { metadata: { action_by_workflow_step: 4 }, status: 'approved' };

const keysOf = (details: RequestDetails) =>
  getRequestActivityItems(details, t).map(({ key }) => key);

// A date line takes its key from the row beneath it, so `WorkflowDate:1` is above
// `WorkflowStep:1`. In the second case step 1 is from 4 March, while step 0 and the filing are
// both from 1 March and share one line: five rows in all.
test.each<[string, RequestDetails, string[]]>([
  ['a request that was filed and has no steps yet', FILED, []],
  [
    'two steps, newest first, with a date line for each day',
    { ...FILED, approvals: [step('2025-03-01T10:00'), step('2025-03-04T09:00')] },
    ['WorkflowDate:1', 'WorkflowStep:1', 'WorkflowDate:0', 'WorkflowStep:0', 'WorkflowStep:-1'],
  ],
  [
    'comments are above steps of the same time; a comment without a time comes first',
    {
      ...FILED,
      approvals: [step('2025-03-01T10:00')],
      comments: [comment(1, '2025-03-01T10:00'), comment(2), comment(3, '2025-03-01T09:00')],
    },
    [
      'Comment:2',
      'WorkflowDate:Comment:1',
      'Comment:1',
      'WorkflowStep:0',
      'Comment:3',
      'WorkflowStep:-1',
    ],
  ],
  [
    'no comment is between an automatic decision and its step',
    {
      ...AUTOMATIC,
      approved_at: '2025-03-01T12:00',
      approvals: [step('2025-03-01T09:00'), step('2025-03-01T10:00')],
      comments: [comment(1, '2025-03-01T11:00'), comment(2, '2025-03-01T13:00')],
    },
    [
      'WorkflowDate:Comment:2',
      'Comment:2',
      'auto-flow',
      'WorkflowStep:1',
      'Comment:1',
      'WorkflowStep:0',
    ],
  ],
  [
    'an automatic decision without any approval step',
    { ...FILED, ...AUTOMATIC, approved_at: '2025-03-01T08:00' },
    ['WorkflowDate:auto-flow', 'auto-flow', 'WorkflowStep:-1'],
  ],
  [
    'a step without a time keeps its place and takes no comments',
    { approvals: [step('2025-03-01T09:00'), step()], comments: [comment(1, '2025-03-02T09:00')] },
    ['WorkflowStep:1', 'WorkflowDate:Comment:1', 'Comment:1', 'WorkflowDate:0', 'WorkflowStep:0'],
  ],
])('%s', (_, details, keys) => {
  expect(keysOf(details)).toEqual(keys);
});

test('corrections are below the first step only, and today\'s date line reads "Today"', () => {
  // Both steps get the current time, because "Today" depends on the day on which the test runs.
  const details = {
    ...FILED,
    approvals: [step(new Date().toISOString()), step(new Date().toISOString())],
    request_corrections: [{ reason: 'Dates' }],
  };
  const items = getRequestActivityItems(details, t);
  // The newest row is at the top, so the first item is its date line.
  expect(items[0]).toMatchObject({ label: 'Today' });
  // Only approval rows have `withCorrections`, so the type is checked first.
  const corrected = items.filter((item) => item.type === 'approval' && item.withCorrections);
  // Index 0 is the earliest step. Neither the later step nor the filing row carries the
  // corrections.
  expect(corrected.map(({ key }) => key)).toEqual(['WorkflowStep:0']);
});

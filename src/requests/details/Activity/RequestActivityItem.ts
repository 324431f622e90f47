import type { ApprovalStep, RequestComment } from '@/data/requests/RequestDetails';
import type { WorkflowItem } from '../../workflow/requestWorkflowHelpers';

/** One row of a request's history. */
export type RequestActivityItem = { key: string } & (
  | {
      type: 'approval';
      approval: ApprovalStep;
      /** Below this step, the list shows each time that the request was returned for correction. */
      withCorrections: boolean;
    }
  | { type: 'auto-flow'; approval: Exclude<WorkflowItem, ApprovalStep> }
  | { type: 'comment'; comment: RequestComment }
  | { type: 'date-separator'; label: string }
);

import type { RequestStatus } from '../../../src/data/requests/RequestStatus.ts';
import type { StoredFile } from '../files.ts';
import type { Written } from '../words.ts';

export type Step = {
  /** Names this approval in the calls that act on it. */
  id: number;
  assigneeId: number;
  receivedAt: string | null;
  actionAt: string | null;
  status: 'Waiting' | 'Pending' | 'Approved' | 'Rejected' | 'Cancelled';
  actionById: number | null;
  isBypassed: boolean;
  reminders: { byId: number; at: string }[];
};

export type Comment = {
  id: number;
  authorId: number;
  content: Written;
  createdAt: string;
  file: StoredFile | null;
};

/** Something that somebody asked for; `facts` belong to its kind. */
export type ServiceRequest<Facts = unknown> = {
  id: number;
  sequentialId: number;
  /** Class name, such as "LeaveRequest" or "LeaveCancellationRequest". */
  type: string;
  /** The kind that a company defined itself; its class is "Request". */
  customTypeId: number | null;
  personId: number;
  createdById: number;
  createdAt: string;
  approvedAt: string | null;
  status: RequestStatus;
  reason: Written | null;
  facts: Facts;
  attachments: StoredFile[];
  steps: Step[];
  comments: Comment[];
  corrections: { byId: number; reason: Written; at: string }[];
  cancelledById: number | null;
  /** The approved request that this one asks to cancel. */
  cancelsId: number | null;
  isViewOnly: boolean;
};

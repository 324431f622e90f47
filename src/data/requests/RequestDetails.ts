import type { ListedRequest, RequestListPerson } from './RequestApprovalItem';

/** A kind that an employee may file; only kinds that the company made itself have an id. */
export type ApplicableRequestType = { id?: number | null; type: string; name_i18n: string };

export type RequestPerson = RequestListPerson;

/** One step of the way to a decision. */
export type ApprovalStep = {
  assignee?: RequestPerson | null;
  received_at?: string | null;
  action_at?: string | null;
  /** "Approved", "Pending", "Rejected" or another word of the service. */
  status?: string | null;
  status_i18n?: string | null;
  approval_step?: number;
  /** Who acted when it wasn't the assignee. */
  action_by?: RequestPerson | null;
  can_bypass?: boolean;
  can_notify?: boolean;
  is_bypassed?: boolean;
  is_visible?: boolean;
  notifications?: { action_by?: RequestPerson; action_for?: RequestPerson; action_at?: string }[];
  is_action_by_automation?: boolean;
  delegated_object?: { delegated_at?: string | null; delegated_from?: RequestPerson | null } | null;
  auto_skipped_at?: string | null;
};

export type RequestComment = {
  id: number;
  content?: string | null;
  created_at?: string | null;
  /** Shown when there is no `created_at`. */
  display_time?: string | null;
  employee?: RequestPerson | null;
  attachment_url?: string | null;
  attachment_file_name?: string | null;
  attachment_file_size?: number | string | null;
  attachment_content_type?: string | null;
};

export type RequestAttachment = {
  id?: number;
  name?: string;
  size?: number | string | null;
  url?: string;
  content_type?: string | null;
};

/** One request as whoever opens it may see it. Fields of single kinds stand beside the common ones. */
export type RequestDetails = Omit<ListedRequest, 'metadata'> & {
  /** Absent when there is no such request. */
  id?: number;
  request_type?: string;
  request_type_i18n?: string;
  created_by?: RequestPerson | null;
  approved_at?: string | null;
  employee?: RequestPerson | null;
  /** The approval that waits now, which every decision addresses. */
  approval?: { id: number } | null;
  approvals?: ApprovalStep[];
  comments?: RequestComment[];
  attachments?: RequestAttachment[];
  /** Of a letter. */
  directed_to_en?: string | null;
  directed_to_ar?: string | null;
  justification?: string | null;
  is_pregnancy_leave?: boolean;
  is_cancellation_request?: boolean;
  /** What a cancellation request asks to cancel. */
  request?: RequestDetails | null;
  can_update?: boolean;
  can_cancel?: boolean;
  can_take_action?: boolean;
  can_return_for_correction?: boolean;
  /** Only an explicit false forbids it. */
  can_add_comment?: boolean;
  view_only?: boolean;
  metadata?: (ListedRequest['metadata'] & { action_by_workflow_step?: unknown }) | null;
  request_corrections?: { employee?: RequestPerson; reason?: string; time?: string }[];
  /** Of a leave: whether the return from it was asked for. */
  is_resumption_applied?: boolean | null;
  leave_resumption_keys?: { extend?: boolean; early_return?: boolean } | null;
};

/**
 * Names one request in the cache. Every screen builds it from the same two values, or the request
 * would be loaded twice and only one copy refreshed.
 */
export type RequestDetailsParams = {
  request_id: number | string;
  employee_id: number | string;
  request_type?: string;
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    requestDetails: RequestDetails;
  }
}

import type { ListedRequest, RequestListPerson } from './RequestApprovalItem';

/**
 * A kind of request that an employee may file. Only kinds that the company has defined have an id.
 */
export type ApplicableRequestType = { id?: number | null; type: string; name_i18n: string };

export type RequestPerson = RequestListPerson;

/** One step in the approval of a request. */
export type ApprovalStep = {
  assignee?: RequestPerson | null;
  received_at?: string | null;
  action_at?: string | null;
  /** "Approved", "Pending", "Rejected" or another word of the service. */
  status?: string | null;
  status_i18n?: string | null;
  approval_step?: number;
  /** The person who acted instead of the assignee. */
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

/**
 * One request, with everything that the viewer may see. Fields of single kinds are on the same
 * level as the common ones.
 */
export type RequestDetails = Omit<ListedRequest, 'metadata'> & {
  /** Undefined when the request doesn't exist. */
  id?: number;
  request_type?: string;
  request_type_i18n?: string;
  created_by?: RequestPerson | null;
  approved_at?: string | null;
  employee?: RequestPerson | null;
  /** The pending approval. Every decision names its id. */
  approval?: { id: number } | null;
  approvals?: ApprovalStep[];
  comments?: RequestComment[];
  attachments?: RequestAttachment[];
  /** Only for letters. */
  directed_to_en?: string | null;
  directed_to_ar?: string | null;
  justification?: string | null;
  is_pregnancy_leave?: boolean;
  is_cancellation_request?: boolean;
  /** For a cancellation: the request to be cancelled. */
  request?: RequestDetails | null;
  can_update?: boolean;
  can_cancel?: boolean;
  can_take_action?: boolean;
  can_return_for_correction?: boolean;
  /** Comments are allowed unless this is `false`. */
  can_add_comment?: boolean;
  view_only?: boolean;
  metadata?: (ListedRequest['metadata'] & { action_by_workflow_step?: unknown }) | null;
  request_corrections?: { employee?: RequestPerson; reason?: string; time?: string }[];
  /** For a leave: whether its resumption was already requested. */
  is_resumption_applied?: boolean | null;
  leave_resumption_keys?: { extend?: boolean; early_return?: boolean } | null;
};

/**
 * Identifies one request in the cache. Every screen has to build it from the same two ids;
 * otherwise the request is loaded twice, and only one copy is refreshed.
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

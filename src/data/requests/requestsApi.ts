/*
 * Holds the HTTP calls for requests, their approvals and their comments. Details are read through
 * `fetchDetails`, which converts them with `toRequestDetails`, so a request has the same shape
 * whichever id it was loaded by. Addresses under `/requests/approvals` need the approval's id,
 * while those under `/employees` need the employee's and carry the request's id as a parameter or
 * in the body.
 */
import type { QueryParams } from '@/core/http/encodeQuery';
import { apiGet, apiPost, apiPut, handleApi } from '@/core/http/handleApi';
import type {
  ApplicableRequestType,
  RequestComment,
  RequestDetails,
  RequestDetailsParams,
} from './RequestDetails';
import { toRequestDetails } from './toRequestDetails';

type Id = number | string;
export type ActionAnswer = { success?: boolean; message?: string };
type DetailsAnswer = { data?: RequestDetails };

async function fetchDetails(
  employeeId: Id,
  params: QueryParams,
  options?: { isUnasked?: boolean },
): Promise<DetailsAnswer> {
  const path = `/employees/${employeeId}/requests`;
  const answer = await apiGet<DetailsAnswer>(path, params, undefined, options);
  // A missing `data` stays undefined and is not converted. The other fields of the answer pass
  // through unchanged.
  return { ...answer, data: answer.data && toRequestDetails(answer.data) };
}

/**
 * `employee_id` goes into the path. The rest, such as `request_id` and `request_type`, becomes the
 * query.
 */
export const fetchRequestDetails = (
  { employee_id, ...params }: RequestDetailsParams,
  options?: { isUnasked?: boolean },
) => fetchDetails(employee_id, params, options);

/** Loads a request by the number that people see. */
export const fetchRequestDetailsBySequentialId = (employeeId: Id, sequential_id: Id) =>
  fetchDetails(employeeId, { sequential_id });

export const fetchApplicableRequestTypes = (employeeId: Id) =>
  apiGet<{ data?: { request_types?: ApplicableRequestType[] } }>(
    `/employees/${employeeId}/applicable_request_types`,
  );

type Archiving = {
  /**
   * Whether a sick leave is only recorded, without changing the balance. Not sent when approving
   * from a list.
   */
  archive_leave_request?: boolean;
};

/**
 * An undefined `archive_leave_request` is dropped by JSON, which leaves the body `{}`, whereas
 * false is sent. So "not asked" and "no" stay distinct.
 */
export const postApproveRequest = ({
  requestID,
  archive_leave_request,
}: Archiving & { requestID: Id }) =>
  apiPost<ActionAnswer>(`/requests/approvals/${requestID}/approve`, { archive_leave_request });

/**
 * `id` is the approval's id. The reason is nested under `request` in the body.
 */
export const postRequestReject = ({ id, comments }: { id: Id; comments: string }) =>
  apiPost<ActionAnswer>(`/requests/approvals/${id}/reject`, { request: { comments } });

/**
 * `handleApi` puts `params` into the query here, not into a body: the reason `a b` for request 9
 * is sent as `request_id=9&reason=a+b`.
 */
export const putRequestReturnForCorrection = ({
  employee_id,
  params,
}: {
  employee_id: Id;
  params: { request_id: Id; reason: string };
}) =>
  handleApi<ActionAnswer>({
    url: `/employees/${employee_id}/requests/return_for_correction`,
    method: 'PUT',
    params,
  });

export type Cancellation = {
  isSuperAdmin?: boolean;
  employeeId: Id;
  requestId: Id;
  /**
   * Used only when a super admin cancels. If it is missing, 'Request' is sent instead.
   */
  requestType?: string;
  /**
   * Required unless `isSuperAdmin` is set, because the address is then built from it.
   */
  approvalId?: Id;
};

/**
 * A super admin cancels the request itself; anybody else cancels it through the pending approval.
 */
export function cancelRequest(cancellation: Cancellation): Promise<ActionAnswer> {
  const { isSuperAdmin, employeeId, requestId, requestType, approvalId } = cancellation;
  return isSuperAdmin
    ? apiPut(`/employees/${employeeId}/requests/cancel`, {
        request_type: requestType || 'Request',
        request_id: requestId,
      })
    : apiPost(`/requests/approvals/${approvalId}/cancel`);
}

export const putBypassApproval = ({
  approval_id,
  archive_leave_request,
}: Archiving & { approval_id: Id }) =>
  apiPut<ActionAnswer>(`/requests/approvals/${approval_id}/bypass`, { archive_leave_request });

export const postBypassNotify = ({ approval_id }: { approval_id: Id }) =>
  apiPost<ActionAnswer>(`/requests/approvals/${approval_id}/notify`);

export type CommentBody = {
  comment: {
    /**
     * Has to be a number: the store adds the new comment only if this strictly equals the id of
     * the request it holds.
     */
    commentable_id: number;
    /** The request's class name. */
    commentable_type: string;
    content?: string;
    /** A data URL. */
    attachment?: string;
    attachment_file_name?: string;
  };
};

/**
 * The answer contains the saved comment, so the store can show it without loading the request
 * again.
 */
export const postRequestComment = (body: CommentBody) =>
  apiPost<ActionAnswer & { data?: { comment?: RequestComment } }>('/comments', body);

export type CancellationRequestPayload = {
  cancellation_request: { request_id: Id; request_type?: string; reason: string };
};

/** Requests the cancellation of an approved request. */
export const postCancellationRequest = (asked: {
  employeeId: Id;
  requestId: Id;
  /**
   * Dropped from the body when undefined. Unlike in `cancelRequest`, no default takes its place.
   */
  requestType?: string;
  reason: string;
}) =>
  apiPost<ActionAnswer>(`/employees/${asked.employeeId}/cancellation_requests`, {
    cancellation_request: {
      request_id: asked.requestId,
      request_type: asked.requestType,
      reason: asked.reason,
    },
  } satisfies CancellationRequestPayload);

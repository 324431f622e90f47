/*
 * Wraps calls of requestsApi and overtimeApi as store actions: one load, and the submissions that
 * act on a request. The two that settle an approval also declare `decides`, which holds the
 * decision and a function that picks the approval's id from the submitted variables.
 */
import { putOvertimeCompensation, putOvertimeHourRate } from '../overtimeApi';
import type { RequestDetailsParams } from '../RequestDetails';
import {
  fetchRequestDetails,
  postBypassNotify,
  postRequestComment,
  postRequestReject,
  putBypassApproval,
} from '../requestsApi';
import { createRequestLoad, createRequestSubmission } from '../slices/createRequestAction';

const QUIET = { isQuiet: true };

/**
 * The arrow passes on the parameters alone, because `fetchRequestDetails` would take a second
 * argument for its options.
 */
export const requestDetails = createRequestLoad(
  'requestsDetails/requestDetails',
  (params: RequestDetailsParams) => fetchRequestDetails(params),
);

/**
 * Sends only the rate. Since the rate depends on the compensation, `updateCompensation` has to
 * succeed first when both change.
 */
export const updateOvertimeRequest = createRequestSubmission(
  'requestsDetails/updateOvertimeRequest',
  putOvertimeHourRate,
  QUIET,
);

export const updateCompensation = createRequestSubmission(
  'requestsDetails/updateCompensation',
  putOvertimeCompensation,
  QUIET,
);

export const postNewComment = createRequestSubmission(
  'requestsDetails/postNewComment',
  postRequestComment,
  QUIET,
);

/**
 * `id` is the approval's id, not the request's, because `postRequestReject` puts it into the
 * address of the approval.
 */
export const rejectRequest = createRequestSubmission(
  'requestsDetails/rejectRequest',
  postRequestReject,
  { decides: { decision: 'rejected', getApprovalId: ({ id }) => id } },
);

export const bypassApprovalRequest = createRequestSubmission(
  'requestsDetails/bypassApprovalRequest',
  putBypassApproval,
  { decides: { decision: 'approved', getApprovalId: ({ approval_id }) => approval_id } },
);

export const bypassApprovalNotify = createRequestSubmission(
  'requestsDetails/bypassApprovalNotify',
  postBypassNotify,
);
